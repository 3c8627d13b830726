import {ScanMode} from 'react-native-ble-plx';

import type {BeaconDetails, BeaconScanner} from './beacons.types';
import {BeaconTracker} from './BeaconTracker';
import {getBleManager} from './getBleManager';
import {parseIBeacon} from './parseIBeacon';

const BEACON_REPORT_INTERVAL_MS = 1000;
/** Restart the scan at this interval, because Android stops reporting results once a scan has run for ten minutes. */
const SCAN_RENEWAL_INTERVAL_MS = 5 * 60_000;
/**
 * Wait this long before retrying a failed scan. Android rejects a scan if the app has started five others in the last
 * 30 seconds.
 */
const SCAN_RETRY_DELAY_MS = 30_000;

const beaconListeners = new Set<(beacons: BeaconDetails[]) => void>();
let rangedUuid: string | undefined;
let isScanning = false;
const tracker = new BeaconTracker();
let reportTimer: ReturnType<typeof setInterval>;
let nextScanTimer: ReturnType<typeof setTimeout>;

function scheduleBeaconScan(delay: number): void {
  clearTimeout(nextScanTimer);
  if (isScanning) nextScanTimer = setTimeout(scan, delay);
}

async function scan(): Promise<void> {
  scheduleBeaconScan(SCAN_RENEWAL_INTERVAL_MS);
  const manager = getBleManager();
  try {
    // Don't await this. Otherwise, if the search is stopped while waiting, the next line would start a new scan anyway.
    manager.stopDeviceScan().catch(() => undefined);
    await manager.startDeviceScan(null, {scanMode: ScanMode.LowLatency}, (error, device) => {
      // The scan fails while Bluetooth is turned off, for example. Retry it later.
      if (error) return scheduleBeaconScan(SCAN_RETRY_DELAY_MS);
      const beacon = parseIBeacon(device?.manufacturerData ?? null);
      if (beacon && beacon.uuid === rangedUuid && device?.rssi) tracker.addSignal(beacon, device.rssi, Date.now());
    });
  } catch {
    scheduleBeaconScan(SCAN_RETRY_DELAY_MS);
  }
}

export const beacons: BeaconScanner = {
  async startBeaconsSearching(_identifier, uuid) {
    rangedUuid = uuid.toLowerCase();
    if (isScanning) return;
    isScanning = true;
    // Discard this report, so that beacons without a new signal are reported as lost from now on.
    tracker.report(Date.now());
    reportTimer = setInterval(() => {
      const list = tracker.report(Date.now());
      beaconListeners.forEach(listener => listener(list));
    }, BEACON_REPORT_INTERVAL_MS);
    await scan();
  },
  async stopBeaconsSearching() {
    rangedUuid = undefined;
    // When a new search replaces this one, it starts right after this call. Wait until then, so that the new search can
    // reuse the running scan.
    await Promise.resolve();
    if (rangedUuid || !isScanning) return;
    isScanning = false;
    clearInterval(reportTimer);
    clearTimeout(nextScanTimer);
    await getBleManager().stopDeviceScan();
  },
  addBeaconsListener(callback) {
    beaconListeners.add(callback);
    return {remove: () => void beaconListeners.delete(callback)};
  },
};
