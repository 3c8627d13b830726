import {simulatedBluetooth} from './simulatedBluetooth';
import type {WatchBluetoothState} from './watchBluetoothState.types';

export const watchBluetoothState: WatchBluetoothState = onState => {
  // Wrap the callback, so that the same function can be registered twice.
  const listener = (state: string) => onState(state);
  simulatedBluetooth.stateListeners.add(listener);
  // Report the initial state asynchronously, as Android does.
  const initialReport = setTimeout(() => onState(simulatedBluetooth.getAdapterState()));
  return () => {
    clearTimeout(initialReport);
    simulatedBluetooth.stateListeners.delete(listener);
  };
};
