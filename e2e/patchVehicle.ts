import type {DeepPartial, DevControls} from '../devBackend/DevControls';
import type {StoredVehicle} from '../devBackend/vehicles/StoredVehicle';

/** Puts the vehicle 123-456 near the worker, or changes it. */
export const patchVehicle = (backend: DevControls, fields: DeepPartial<StoredVehicle> = {}, id = 11) =>
  backend.patchState({vehicles: {[id]: {uuid: '123-456', name: 'V1', ...fields}}});
