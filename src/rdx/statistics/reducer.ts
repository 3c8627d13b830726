import {combineReducers, type Reducer} from 'redux';

import {workerChangeActions} from '../../session/workerChangeActions';
import {chargerStatisticsReducer, type ChargerStatisticsSlice} from './charger/reducer';
import {mechanicStatisticsReducer, type MechanicStatisticsSlice} from './mechanic/reducer';

interface StatisticsSlice {
  charger: ChargerStatisticsSlice;
  mechanic: MechanicStatisticsSlice;
}

const reduce = combineReducers({charger: chargerStatisticsReducer, mechanic: mechanicStatisticsReducer});

export const statisticsReducer: Reducer<StatisticsSlice> = (state, action) =>
  reduce(workerChangeActions.some(({match}) => match(action)) ? undefined : state, action);
