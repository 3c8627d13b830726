import type {ChargerLocation} from '../../gen/didodoVazaz/records/ChargerLocation';
import {createAction, createAsyncAction} from '../helpers/actions';

export const startPeriodicallyStoreLocation = createAction('@chargers/START_STORE_LOCATION');
export const stopPeriodicallyStoreLocation = createAction('@chargers/STOP_STORE_LOCATION');

export const chargerLocationsAsync = createAsyncAction<void, {locations: ChargerLocation[]}>(
  '@chargers/CHARGER_LOCATIONS_START',
);
export const chargerLocationsPollingStart = createAction('@chargers/CHARGER_LOCATIONS_POLLING_START');
export const chargerLocationsPollingStop = createAction('@chargers/CHARGER_LOCATIONS_POLLING_STOP');
export const chargerLocationsDismissError = createAction('@chargers/CHARGER_LOCATIONS_DISMISS_ERROR');
