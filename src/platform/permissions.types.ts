/** Answers that the app tells apart; the platform may give others, which all count as a refusal. */
export const PermissionStatus = {
  GRANTED: 'granted',
  DENIED: 'denied',
  UNAVAILABLE: 'unavailable',
  ERROR: 'error',
} as const;

/** Each gives the platform's answer; only those that request may ask the worker. */
export interface Permissions {
  requestLocationPermission(): Promise<string>;
  checkLocationPermission(): Promise<string>;
  requestBluetoothPermission(): Promise<string>;
  checkBluetoothPermission(): Promise<string>;
  requestCameraPermission(): Promise<string>;
  requestAppTransparencyPermission(): Promise<string>;
  /** Never fails: an unreadable consent is none. */
  isAppTransparencyTrackingGranted(): Promise<boolean>;
}
