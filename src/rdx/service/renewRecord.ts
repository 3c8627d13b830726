import type {UnknownAction} from 'redux';

import type {RootState} from '../rootState';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';
import {vehicleStateAsyncActions} from './vehicleAndReports/actions';
import {selectReportedVehicle} from './vehicleAndReports/selectors';

/**
 * An `andThen` for what changes a vehicle's issues: its card is busy until the record is new, and acts on no old one.
 * A deed that ends late must not bring its vehicle back in place of the one that was scanned meanwhile.
 */
export const renewRecord = (
  _answer: unknown,
  {vehicle_uuid}: {vehicle_uuid: string},
  state: RootState,
): UnknownAction[] =>
  selectReportedVehicle(state)?.uuid === vehicle_uuid
    ? [
        vehicleStateAsyncActions.request({
          vehicle_handle: makeVehicleHandleForUuid(vehicle_uuid),
          inBackground: true,
          isOutdated: true,
        }),
      ]
    : [];
