import type {SensorReading} from './types';

/** The app's view of a position. */
export interface PositionData {
  lat: number;
  lng: number;
  accuracy: number;
  timestamp: number;
}

export const PositionData = {
  fromSensorData(reading?: SensorReading | null): PositionData | null {
    if (!reading) return null;
    const {latitude, longitude, accuracy} = reading.coords;
    return {lat: latitude ?? 0, lng: longitude ?? 0, accuracy: accuracy ?? Infinity, timestamp: reading.timestamp};
  },
};
