/** Statuses that the app distinguishes. The platform can return others, which all count as denied. */
export const PermissionStatus = {
  GRANTED: 'granted',
  DENIED: 'denied',
  UNAVAILABLE: 'unavailable',
  ERROR: 'error',
} as const;

/** Each method returns the platform's status. Only the `request…` methods can show a dialog. */
export interface Permissions {
  requestLocationPermission(): Promise<string>;
  checkLocationPermission(): Promise<string>;
  requestBluetoothPermission(): Promise<string>;
  checkBluetoothPermission(): Promise<string>;
  requestCameraPermission(): Promise<string>;
  checkCameraPermission(): Promise<string>;
  requestAppTransparencyPermission(): Promise<string>;
  /** Never rejects. Returns false if the status can't be read. */
  isAppTransparencyTrackingGranted(): Promise<boolean>;
}
