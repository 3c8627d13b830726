import isEqual from 'fast-deep-equal';
import type {UnknownAction} from 'redux';
import {filter, map, merge, mergeMap, startWith, switchMap, takeUntil, timer, withLatestFrom} from 'rxjs';

import {appConfig} from '../../app/config/appConfig';
import {appStateChangedAction} from '../appState/actions';
import {selectVehiclesPollingInterval} from '../charger/selectors';
import {type AppEpic, ofAction} from '../helpers/epics';
import type {RootState} from '../rootState';
import {
  getCollectableVehiclesListAsyncAction,
  pollCollectableVehiclesStartAction,
  pollCollectableVehiclesStopAction,
  rescheduleCollectableVehiclesPollingAction,
} from './actions';
import {selectCollectableVehiclesRequest} from './selectors';

const {request, success, failure} = getCollectableVehiclesListAsyncAction;

const getPeriod = (state: RootState) => selectVehiclesPollingInterval(state) || appConfig.vehiclesPollingInterval;

/** Ends with the foreground too: a reschedule starts the timer without the flag that would have it stopped. */
const ends = (action: UnknownAction) =>
  pollCollectableVehiclesStopAction.match(action) ||
  (appStateChangedAction.match(action) && action.payload !== 'active');

export const pollCollectableVehiclesEpic: AppEpic = (action$, state$) => {
  const runningRequest$ = merge(
    action$.pipe(
      ofAction(request),
      map(() => selectCollectableVehiclesRequest(state$.value)),
    ),
    action$.pipe(
      filter(action => success.match(action) || failure.match(action)),
      map(() => null),
    ),
  ).pipe(startWith(null));

  return action$.pipe(
    ofAction(pollCollectableVehiclesStartAction, rescheduleCollectableVehiclesPollingAction),
    switchMap(({payload: {startImmediately}}) => {
      const period = getPeriod(state$.value);
      return timer(startImmediately ? 0 : period, period).pipe(
        map(tick => ({period, isAskedFor: startImmediately && tick === 0})),
        takeUntil(action$.pipe(filter(ends))),
      );
    }),
    withLatestFrom(runningRequest$),
    mergeMap(([{period, isAskedFor}, running]) => {
      // A tick must not drop an answer on its way: where answers take longer than the period, none would arrive.
      const isOnItsWay = !isAskedFor && isEqual(running, selectCollectableVehiclesRequest(state$.value));
      return [
        ...(isOnItsWay ? [] : [request()]),
        ...(period === getPeriod(state$.value)
          ? []
          : [rescheduleCollectableVehiclesPollingAction({startImmediately: false})]),
      ];
    }),
  );
};
