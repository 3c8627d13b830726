import type {UnknownAction} from 'redux';

import {selectFocusedVehicleCode} from '../helpers/focusedVehicle';
import type {RootState} from '../rootState';

/**
 * Creates an `andThen` option for write requests. If the response is late and the worker has reopened the same
 * vehicle's card, reloads the card, because it may show data from before the change.
 */
export const createReloadAfterLateResponse =
  (makeReload: (vehicleUuid: string) => UnknownAction) =>
  ({vehicle_uuid}: {vehicle_uuid: string}, state: RootState, {isLate}: {isLate: boolean}): UnknownAction[] =>
    isLate && selectFocusedVehicleCode(state) === vehicle_uuid ? [makeReload(vehicle_uuid)] : [];
