/**
 * Calls `onState` with the current state of the Bluetooth adapter, such as "PoweredOn", and again whenever it changes.
 * Returns a function that stops watching.
 */
export type WatchBluetoothState = (onState: (state: string) => void) => () => void;
