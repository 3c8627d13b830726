import {defineEndpoint} from '../endpoint';
import type {Proximity} from '../enums/Proximity';

export const endpoints = {
  chargerBluetoothSearchAttemptLog: defineEndpoint<{
    body: {vehicle_id: number; proximity: Proximity};
    reply: Record<string, never>;
  }>('POST', '/charger/bluetoothSearch/attemptLog', 'JWT', 'body'),
};
