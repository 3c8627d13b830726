import type {DeepPartial, DevControls} from '../devBackend/DevControls';
import type {StoredVehicle} from '../devBackend/vehicles/StoredVehicle';

/** Puts the vehicle 123-456 near the worker, or changes it. */
export const seeVehicle = (backend: DevControls, fields: DeepPartial<StoredVehicle> = {}, id = 11) =>
  backend.patch({vehicles: {[id]: {uuid: '123-456', name: 'V1', ...fields}}});
