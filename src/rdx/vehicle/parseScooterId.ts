import {appConfig} from '../../app/config/appConfig';

const halfCodeLength = Math.floor(appConfig.vehicleAuthCodeLength / 2);
const shortCodePattern = new RegExp(`^\\d{${halfCodeLength}}-?\\d{${halfCodeLength}}$`);

/** True if the text is a vehicle's short code, with or without a hyphen. */
export const isSupposedScooterUUID = (text: string): boolean => shortCodePattern.test(text);

/** Adds the hyphen to a short code if it's missing. Returns any other text unchanged. */
export const parseScooterId = (text: string): string =>
  isSupposedScooterUUID(text) ? `${text.slice(0, halfCodeLength)}-${text.slice(-halfCodeLength)}` : text;

/** Compares two codes and ignores missing hyphens, because some plates show the code without one. */
export const isSameScooterId = (one: string, other: string): boolean => parseScooterId(one) === parseScooterId(other);
