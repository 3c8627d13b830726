import {getBleManager} from './getBleManager';
import type {WatchBluetoothState} from './watchBluetoothState.types';

export const watchBluetoothState: WatchBluetoothState = onState => {
  const subscription = getBleManager().onStateChange(onState, true);
  return () => subscription.remove();
};
