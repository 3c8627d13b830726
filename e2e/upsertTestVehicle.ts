import type {DeepPartial, DevControls} from '../devBackend/DevControls';
import type {StoredVehicle} from '../devBackend/vehicles/StoredVehicle';

/** Changes vehicle 123-456. If it doesn't exist yet, creates it near the worker. */
export const upsertTestVehicle = (backend: DevControls, fields: DeepPartial<StoredVehicle> = {}, id = 11) =>
  backend.patchState({vehicles: {[id]: {uuid: '123-456', name: 'V1', ...fields}}});
