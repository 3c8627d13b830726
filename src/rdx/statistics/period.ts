import {isSameDay} from 'date-fns/isSameDay';
import {startOfDay} from 'date-fns/startOfDay';

import {type ActionCreator, createAction} from '../helpers/actions';
import {on} from '../helpers/reducers';

/**
 * Unix timestamps in milliseconds. If the start time is null, the period covers the day of the end time, and moves on
 * to the next day at midnight.
 */
export type StatisticsPeriod = [startTime: number | null, endTime: number];

export interface StatisticsPeriodFields {
  startTime: StatisticsPeriod[0];
  endTime: StatisticsPeriod[1];
}

/** Moves periods without a start time on to the current day. The payload is the current time in milliseconds. */
export const updateStatisticsDayAction = createAction<number>('@statistics/START_DAY');

export const getTodayPeriod = (): StatisticsPeriod => [null, Date.now()];

export const getPeriodStartTime = ({startTime, endTime}: StatisticsPeriodFields): number =>
  startTime ?? startOfDay(endTime).getTime();

export const createPeriodHandlers = <State extends StatisticsPeriodFields>(
  setStartTime: ActionCreator<number>,
  setEndTime: ActionCreator<number>,
  setTimeRange: ActionCreator<StatisticsPeriod>,
) => [
  on(setStartTime, (state: State, startTime) => ({...state, startTime})),
  on(setEndTime, (state: State, endTime) => ({...state, endTime})),
  on(setTimeRange, (state: State, [startTime, endTime]) => ({...state, startTime, endTime})),
  on(updateStatisticsDayAction, (state: State, now) =>
    state.startTime === null && !isSameDay(state.endTime, now) ? {...state, endTime: now} : state,
  ),
];
