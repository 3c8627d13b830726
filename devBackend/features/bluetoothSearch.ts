import {z} from 'zod';

import {Proximity} from '../../src/gen/didodoVazaz/enums/Proximity';
import {endpoints} from '../../src/gen/didodoVazaz/rentalBluetoothSearch/endpoints';
import {answer, type Feature} from '../feature';
import {nextId} from '../nextId';

interface SearchAttempt {
  id: number;
  charger_id: number;
  vehicle_id: number;
  proximity: Proximity;
  /** ISO */
  created_at: string;
}

declare module '../devState' {
  interface DevState {
    bluetooth_search_attempts: Record<string, SearchAttempt>;
  }
}

export const bluetoothSearch: Feature = {
  seed: () => ({bluetooth_search_attempts: {}}),
  answers: [
    answer(endpoints.chargerBluetoothSearchAttemptLog, {
      body: z.object({vehicle_id: z.number(), proximity: z.enum(Proximity)}),
      handle: ({state, user, body}) => {
        const id = nextId(state.bluetooth_search_attempts);
        state.bluetooth_search_attempts[id] = {id, charger_id: user.id, ...body, created_at: new Date().toISOString()};
      },
    }),
  ],
};
