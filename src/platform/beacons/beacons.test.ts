import {beacons} from './beacons';
import {parseIBeacon} from './parseIBeacon';

const mockBleManager = {startDeviceScan: jest.fn(), stopDeviceScan: jest.fn()};
jest.mock('react-native-ble-plx', () => ({BleManager: jest.fn(() => mockBleManager), ScanMode: {LowLatency: 2}}));

const UUID = 'b9407f30-f5f8-466e-aff9-25556b57fe6b';
const hexToBase64 = (hex: string) => Buffer.from(hex.replace(/ /g, ''), 'hex').toString('base64');
const ourBeaconData = hexToBase64('4c00 0215 b9407f30f5f8466eaff925556b57fe6b 0001 8002 c5');
const foreignBeaconData = hexToBase64('4c00 0215 e2c56db5dffb48d2b060d0f5a71096e0 0001 8002 c5');

it.each([
  ['a beacon with our UUID', ourBeaconData, {uuid: UUID, major: 1, minor: 32770, power: -59}],
  [
    'a beacon with another UUID',
    foreignBeaconData,
    {uuid: 'e2c56db5-dffb-48d2-b060-d0f5a71096e0', major: 1, minor: 32770, power: -59},
  ],
  ['data of another manufacturer', hexToBase64('e000 0215 b9407f30f5f8466eaff925556b57fe6b 0001 8002 c5'), undefined],
  ['other data of the same manufacturer', hexToBase64('4c00 1005 0318 b1c7 2a'), undefined],
  ['a truncated beacon', hexToBase64('4c00 0215 b9407f30f5f8466eaff925556b57fe6b 0001'), undefined],
  ['no data', null, undefined],
])('parses manufacturer data: %s', (_name, data, expected) => expect(parseIBeacon(data)).toEqual(expected));

describe('ranging', () => {
  const onBeacons = jest.fn();
  const events = () => onBeacons.mock.calls.splice(0).map(([list]) => list);
  const receiveSignal = (rssi: number, manufacturerData = ourBeaconData) =>
    mockBleManager.startDeviceScan.mock.lastCall[2](null, {rssi, manufacturerData});

  beforeEach(async () => {
    jest.useFakeTimers();
    jest.clearAllMocks();
    mockBleManager.startDeviceScan.mockResolvedValue(undefined);
    mockBleManager.stopDeviceScan.mockResolvedValue(undefined);
    beacons.addBeaconsListener(onBeacons);
    await beacons.startBeaconsSearching('VEHICLES', UUID.toUpperCase());
  });
  afterEach(() => beacons.stopBeaconsSearching('VEHICLES', UUID));

  it('reports beacons every second, and removes them after ten seconds without a signal', () => {
    receiveSignal(-59, foreignBeaconData);
    receiveSignal(-77);
    receiveSignal(-81);
    jest.advanceTimersByTime(1000);
    expect(events()).toEqual([[{major: 1, minor: 32770, rssi: -79, distance: 10, proximity: 'near'}]]);
    jest.advanceTimersByTime(9000);
    expect(events()).toEqual(Array(9).fill([{major: 1, minor: 32770, rssi: 0, proximity: 'unknown'}]));
    jest.advanceTimersByTime(1000);
    expect(events()).toEqual([[]]);
  });

  it('reports a beacon as lost that disappears between two searches', async () => {
    receiveSignal(-59);
    await beacons.stopBeaconsSearching('VEHICLES', UUID);
    jest.advanceTimersByTime(2000);
    await beacons.startBeaconsSearching('VEHICLES', UUID);
    jest.advanceTimersByTime(1000);
    expect(events()).toEqual([[{major: 1, minor: 32770, rssi: 0, proximity: 'unknown'}]]);
  });

  it('reuses the scan if another search starts right away, and stops it otherwise', async () => {
    const stopped = beacons.stopBeaconsSearching('VEHICLES', UUID);
    await beacons.startBeaconsSearching('VEHICLES', UUID);
    await stopped;
    expect(mockBleManager.startDeviceScan).toHaveBeenCalledTimes(1);
    mockBleManager.stopDeviceScan.mockClear();
    await beacons.stopBeaconsSearching('VEHICLES', UUID);
    expect(mockBleManager.stopDeviceScan).toHaveBeenCalledTimes(1);
    jest.advanceTimersByTime(3_600_000);
    expect(mockBleManager.startDeviceScan).toHaveBeenCalledTimes(1);
    expect(events()).toEqual([]);
  });

  it('restarts the scan every five minutes, and 30 seconds after an error', () => {
    jest.advanceTimersByTime(300_000);
    expect(mockBleManager.startDeviceScan).toHaveBeenCalledTimes(2);
    mockBleManager.startDeviceScan.mock.lastCall[2](new Error('Bluetooth is off'), null);
    jest.advanceTimersByTime(30_000);
    expect(mockBleManager.startDeviceScan).toHaveBeenCalledTimes(3);
  });
});
