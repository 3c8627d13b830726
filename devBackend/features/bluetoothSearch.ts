import {z} from 'zod';

import {Proximity} from '../../src/gen/didodoVazaz/enums/Proximity';
import {endpoints} from '../../src/gen/didodoVazaz/rentalBluetoothSearch/endpoints';
import {throwApiError} from '../apiError';
import {type BackendFeature, createEndpointHandler} from '../feature';

export interface BluetoothSearchAttempt {
  charger_id: number;
  proximity: Proximity;
  /** ISO timestamp. */
  created_at: string;
}

export const bluetoothSearch: BackendFeature = {
  seed: () => ({bluetooth_search_attempts: {}}),
  handlers: [
    createEndpointHandler(endpoints.chargerBluetoothSearchAttemptLog, {
      body: z.object({vehicle_id: z.number(), proximity: z.enum(Proximity)}),
      handle: ({state, user, body: {vehicle_id, proximity}}) => {
        if (!state.vehicles[vehicle_id]) throwApiError(404, 'VEHICLE_NOT_FOUND');
        const attempts = (state.bluetooth_search_attempts[vehicle_id] ??= []);
        attempts.push({charger_id: user.id, proximity, created_at: new Date().toISOString()});
        return {};
      },
    }),
  ],
};
