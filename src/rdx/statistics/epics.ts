/*
 * Joins the epics of charger and mechanic statistics into a single epic.
 */
import {combineEpics} from 'redux-observable';

import {chargerStatisticsEpic} from './charger/epics';
import {mechanicStatisticsEpic} from './mechanic/epics';

export const statisticsEpic = combineEpics(chargerStatisticsEpic, mechanicStatisticsEpic);
