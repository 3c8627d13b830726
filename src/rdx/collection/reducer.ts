import {combineReducers} from 'redux';

import {AsyncStorageKeys} from '../../utils/asyncStorage/AsyncStorageKeys';
import {persistSlice} from '../store/persistSlice';
import {resetOnWorkerChange} from '../store/resetOnWorkerChange';
import {collectableVehiclesReducer} from './collectableVehiclesReducer';
import {collectionMapReducer} from './collectionMapReducer';
import {collectVehicleReducer} from './collectVehicle/reducer';
import {filtersReducer} from './filters/reducer';
import {inspectionMenuReducer} from './inspectionMenu/reducer';
import {licensePlateReplacementReducer} from './licensePlateReplacement/reducer';
import {changeVehicleLockStateReducer} from './lock/reducer';
import {onStreetRepairReducer} from './onStreetRepair/reducer';
import {collectionScannerReducer} from './scanner/reducer';
import {swapBatteryReducer} from './swapBattery/reducer';

export const collectionReducer = combineReducers({
  ...resetOnWorkerChange({
    collectVehicle: collectVehicleReducer,
    collectableVehicles: collectableVehiclesReducer,
    collectionMap: collectionMapReducer,
    collectionScanner: collectionScannerReducer,
    licensePlateReplacement: licensePlateReplacementReducer,
    onStreetRepair: onStreetRepairReducer,
    lock: changeVehicleLockStateReducer,
    inspectionMenu: inspectionMenuReducer,
  }),
  filters: persistSlice(AsyncStorageKeys.COLLECTION_FILTERS, filtersReducer, [
    'filters',
    'filtersState',
    'filterTaskAgeExtraOptions',
  ]),
  swapBattery: persistSlice(AsyncStorageKeys.BATTERY_SWAP, swapBatteryReducer, ['lastOpenBatteryCompartment']),
});
