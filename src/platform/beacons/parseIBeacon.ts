export interface IBeaconData {
  uuid: string;
  major: number;
  minor: number;
  /** Signal strength at a distance of one meter, in dBm. */
  power: number;
}

const IBEACON_DATA_LENGTH = 25;
// Company ID, type and length, encoded in base64. Advertisements without this prefix can be skipped without decoding
// them.
const IBEACON_BASE64_PREFIX = 'TAACF';

/** Parses the base64-encoded manufacturer data of an advertisement. Returns undefined if it isn't from an iBeacon. */
export function parseIBeacon(manufacturerData: string | null): IBeaconData | undefined {
  if (!manufacturerData?.startsWith(IBEACON_BASE64_PREFIX)) return undefined;
  const bytes = Uint8Array.from(atob(manufacturerData), character => character.charCodeAt(0));
  if (bytes.length !== IBEACON_DATA_LENGTH || bytes[3] !== 0x15) return undefined;
  const view = new DataView(bytes.buffer);
  const hex = Array.from(bytes.subarray(4, 20), byte => byte.toString(16).padStart(2, '0')).join('');
  return {
    uuid: hex.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-'),
    major: view.getUint16(20),
    minor: view.getUint16(22),
    power: view.getInt8(24),
  };
}
