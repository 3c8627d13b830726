/** Browsers have no Bluetooth settings to open. */
export const openBluetoothSettings = (): void => {};
