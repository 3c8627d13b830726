import {browserBluetooth} from './browserBluetooth';
import type {WatchBluetoothState} from './watchBluetoothState.types';

export const watchBluetoothState: WatchBluetoothState = onState => {
  // Wrap the callback, so that the same function can be registered twice.
  const listener = (state: string) => onState(state);
  browserBluetooth.stateListeners.add(listener);
  // Report the initial state asynchronously, as Android does.
  const initialReport = setTimeout(() => onState(browserBluetooth.getAdapterState()));
  return () => {
    clearTimeout(initialReport);
    browserBluetooth.stateListeners.delete(listener);
  };
};
