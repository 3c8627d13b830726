/** A position reading from the platform's geolocation service. */
export interface PositionReading {
  coords: {
    latitude?: number;
    longitude?: number;
    /** Radius of uncertainty in meters. */
    accuracy?: number | null;
    altitude?: number | null;
    heading?: number | null;
    speed?: number | null;
  };
  /** Unix timestamp in milliseconds. */
  timestamp: number;
}

export const GeolocationErrorCode = {
  PERMISSION_DENIED: 'permission_denied',
  /** Location is turned off on the phone, or its accuracy is set too low. */
  SETTINGS_NOT_SATISFIED: 'settings_not_satisfied',
  UNAVAILABLE: 'unavailable',
} as const;
export type GeolocationErrorCode = (typeof GeolocationErrorCode)[keyof typeof GeolocationErrorCode];

export class GeolocationError extends Error {
  constructor(
    readonly code: GeolocationErrorCode,
    message?: string,
  ) {
    super(message);
  }
}

/** The distance is in meters, and all times are in milliseconds. Platforms ignore options that they don't support. */
export interface PositionWatchOptions {
  distanceFilter: number;
  interval: number;
  fastestInterval: number;
  timeout: number;
}

export interface Geolocation {
  /** Requests a single reading. Rejects with a `GeolocationError`. */
  getCurrentPosition(): Promise<PositionReading>;
  /**
   * Watches the position until the returned function is called. Keeps watching after errors, unless the location
   * permission is missing.
   */
  watchPosition(
    options: PositionWatchOptions,
    onReading: (reading: PositionReading) => void,
    onError: (error: GeolocationError) => void,
  ): () => void;
}
