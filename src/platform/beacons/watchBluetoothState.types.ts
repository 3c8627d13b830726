/** Reports the state of the Bluetooth adapter, as "PoweredOn", now and at each change; gives the function that ends it. */
export type WatchBluetoothState = (onState: (state: string) => void) => () => void;
