import {getVehicleDetailsAsyncAction} from '../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../vehicle/vehicleHandles';

/** Creates a request that reloads the vehicle on the repair card after it has changed. */
export const createVehicleReload = (uuid: string) =>
  getVehicleDetailsAsyncAction.request({
    vehicleHandle: makeVehicleHandleForUuid(uuid),
    inBackground: true,
    // This request replaces a pending refresh of the card, so it must load everything that the refresh would have
    // loaded.
    isVehicleStateRequired: true,
  });
