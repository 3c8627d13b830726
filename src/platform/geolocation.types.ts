/** A reading as the geolocation service delivers it. */
export interface SensorReading {
  coords: {
    latitude?: number;
    longitude?: number;
    /** In metres. */
    accuracy?: number | null;
    altitude?: number | null;
    heading?: number | null;
    speed?: number | null;
  };
  /** Milliseconds since 1970. */
  timestamp: number;
}

export const GeolocationErrorCode = {
  PERMISSION_DENIED: 'permission_denied',
  /** The phone's location is switched off, or set below what was asked for. */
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

/** Distance in metres, times in milliseconds. Each platform takes what it knows. */
export interface PositionWatchOptions {
  distanceFilter: number;
  interval: number;
  fastestInterval: number;
  timeout: number;
}

export interface Geolocation {
  /** Takes one reading, or fails with a `GeolocationError`. */
  getCurrentPosition(): Promise<SensorReading>;
  /** Gives readings until the returned function is called. After an error the watch goes on. */
  watchPosition(
    options: PositionWatchOptions,
    onReading: (reading: SensorReading) => void,
    onError: (error: GeolocationError) => void,
  ): () => void;
}
