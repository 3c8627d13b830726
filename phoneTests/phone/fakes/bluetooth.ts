import type {Device} from '../Device';
import type {NativeModules} from '../nativeModules';

const BLUETOOTH_STATE_DELAY_MS = 50;

/** Fake for the Bluetooth library. As on a phone, the app has to wait a moment to find out if Bluetooth is on. */
export const createFakeBluetooth = (device: Device): NativeModules => ({
  BlePlx: {
    getConstants: () => ({ScanEvent: 'ScanEvent', StateChangeEvent: 'StateChangeEvent'}),
    ScanEvent: 'ScanEvent',
    StateChangeEvent: 'StateChangeEvent',
    createClient() {},
    destroyClient: () => device.resolveLater(null),
    setLogLevel: () => device.resolveLater('None'),
    state: () => device.resolveLater(() => device.bluetoothState, BLUETOOTH_STATE_DELAY_MS),
    startDeviceScan: () => device.resolveLater(null),
    stopDeviceScan: () => device.resolveLater(null),
  },
});

export function setBluetoothState(device: Device, state: 'PoweredOn' | 'PoweredOff'): void {
  device.bluetoothState = state;
  device.emit('StateChangeEvent', state);
}

const BEACON_UUID = 'b9407f30f5f8466eaff925556b57fe6b';

/**
 * Simulates the phone receiving a vehicle's beacon. The beacon's numbers form the vehicle's IoT ID (65536 × major +
 * minor).
 */
export function emitBeacon(device: Device, iotId: number, rssi = -60): void {
  const data = Buffer.alloc(25);
  data.set([0x4c, 0, 2, 0x15]);
  data.write(BEACON_UUID, 4, 'hex');
  data.writeUInt32BE(iotId, 20);
  data.writeInt8(-59, 24);
  device.emit('ScanEvent', [null, {id: `AA:${iotId}`, name: null, rssi, manufacturerData: data.toString('base64')}]);
}
