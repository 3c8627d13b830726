import {combineReducers} from 'redux';

import {collectableVehiclesReducer} from './collectableVehiclesReducer';
import {collectionMapReducer} from './collectionMapReducer';

/** One line for each feature of the collection. */
export const collectionReducer = combineReducers({
  collectableVehicles: collectableVehiclesReducer,
  collectionMap: collectionMapReducer,
});

export type CollectionSlice = ReturnType<typeof collectionReducer>;
