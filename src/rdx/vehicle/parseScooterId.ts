import {appConfig} from '../../app/config/appConfig';

const halfCodeLength = Math.floor(appConfig.vehicleAuthCodeLength / 2);
const shortCodePattern = new RegExp(`^\\d{${halfCodeLength}}-?\\d{${halfCodeLength}}$`);

/** Tells a vehicle's short code, with or without its hyphen, from any other text. */
export const isSupposedScooterUUID = (text: string): boolean => shortCodePattern.test(text);

/** Writes a short code with its hyphen; any other text stays as it is. */
export const parseScooterId = (text: string): string =>
  isSupposedScooterUUID(text) ? `${text.slice(0, halfCodeLength)}-${text.slice(-halfCodeLength)}` : text;

/** A plate may carry its code without the hyphen. */
export const isSameScooterId = (one: string, other: string): boolean => parseScooterId(one) === parseScooterId(other);
