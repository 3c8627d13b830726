import {browserBluetooth} from './browserBluetooth';
import type {WatchBluetoothState} from './watchBluetoothState.types';

export const watchBluetoothState: WatchBluetoothState = onState => {
  // A listener of its own, so that the same function may watch twice.
  const listener = (state: string) => onState(state);
  browserBluetooth.stateListeners.add(listener);
  // A phone tells its first state later too.
  const answer = setTimeout(() => onState(browserBluetooth.getAdapterState()));
  return () => {
    clearTimeout(answer);
    browserBluetooth.stateListeners.delete(listener);
  };
};
