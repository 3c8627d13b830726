import type {RootState} from '../rootState';

export const selectBluetoothState = (_state: RootState): string => 'Unknown';
