/** A browser has no Bluetooth settings to open. */
export const openBluetoothSettings = (): void => {};
