/** A reading as the geolocation service delivers it. */
export interface SensorReading {
  coords: {
    latitude?: number;
    longitude?: number;
    accuracy?: number | null;
    altitude?: number | null;
    heading?: number | null;
    speed?: number | null;
  };
  timestamp: number;
}
