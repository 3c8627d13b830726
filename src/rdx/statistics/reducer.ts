import {combineReducers, type Reducer} from 'redux';

import {workerChangeActions} from '../../session/workerChangeActions';
import {chargerStatisticsReducer, type ChargerStatisticsSlice} from './charger/reducer';

interface StatisticsSlice {
  charger: ChargerStatisticsSlice;
}

const reduce = combineReducers({charger: chargerStatisticsReducer});

export const statisticsReducer: Reducer<StatisticsSlice> = (state, action) =>
  reduce(workerChangeActions.some(({match}) => match(action)) ? undefined : state, action);
