import {combineEpics} from 'redux-observable';

import {chargerStatisticsEpic} from './charger/epics';

export const statisticsEpic = combineEpics(chargerStatisticsEpic);
