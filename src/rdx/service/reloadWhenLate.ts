import type {UnknownAction} from 'redux';

import {selectFocusedVehicle} from '../helpers/focusedVehicle';
import type {RootState} from '../rootState';

/** An `andThen` for a deed that was left: the card may have been opened again, and shows what was true before it. */
export const reloadWhenLate =
  (makeReload: (vehicleUuid: string) => UnknownAction) =>
  (_response: unknown, {vehicle_uuid}: {vehicle_uuid: string}, state: RootState, isLate: boolean): UnknownAction[] =>
    isLate && selectFocusedVehicle(state) === vehicle_uuid ? [makeReload(vehicle_uuid)] : [];
