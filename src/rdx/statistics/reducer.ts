/*
 * Puts charger and mechanic statistics side by side, under the keys that selectors read.
 */
import {combineReducers} from 'redux';

import {chargerStatisticsReducer} from './charger/reducer';
import {mechanicStatisticsReducer} from './mechanic/reducer';

export const statisticsReducer = combineReducers({
  charger: chargerStatisticsReducer,
  mechanic: mechanicStatisticsReducer,
});
