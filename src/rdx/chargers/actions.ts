import type {ChargerLocation} from '../../gen/didodoVazaz/records/ChargerLocation';
import {createAction, createAsyncAction} from '../helpers/actions';

export const startPeriodicallyStoreLocation = createAction('@chargers/START_STORE_LOCATION');
export const stopPeriodicallyStoreLocation = createAction('@chargers/STOP_STORE_LOCATION');

export const chargerLocationsAsync = createAsyncAction<void, {locations: ChargerLocation[]}>({
  request: '@chargers/CHARGER_LOCATIONS_START',
  success: '@chargers/CHARGER_LOCATIONS_SUCCESS',
  failure: '@chargers/CHARGER_LOCATIONS_FAILURE',
});
export const chargerLocationsPollingStart = createAction('@chargers/CHARGER_LOCATIONS_POLLING_START');
export const chargerLocationsPollingStop = createAction('@chargers/CHARGER_LOCATIONS_POLLING_STOP');
export const chargerLocationsDismissError = createAction('@chargers/CHARGER_LOCATIONS_DISMISS_ERROR');
