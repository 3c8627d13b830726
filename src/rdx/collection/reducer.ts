import {combineReducers} from 'redux';

import {collectableVehiclesReducer} from './collectableVehiclesReducer';
import {collectionMapReducer} from './collectionMapReducer';
import {collectVehicleReducer} from './collectVehicle/reducer';
import {collectionScannerReducer} from './scanner/reducer';

/** One line for each feature of the collection. */
export const collectionReducer = combineReducers({
  collectVehicle: collectVehicleReducer,
  collectableVehicles: collectableVehiclesReducer,
  collectionMap: collectionMapReducer,
  collectionScanner: collectionScannerReducer,
});

export type CollectionSlice = ReturnType<typeof collectionReducer>;
