import {type Geolocation, GeolocationError, GeolocationErrorCode, type PositionReading} from './geolocation.types';

// Copies the values into a plain object. The browser's `GeolocationPosition` has getters instead of properties, so its
// values would be lost when it's spread or converted to JSON.
const toPositionReading = ({
  coords: {latitude, longitude, accuracy, altitude, heading, speed},
  timestamp,
}: GeolocationPosition): PositionReading => ({
  coords: {latitude, longitude, accuracy, altitude, heading, speed},
  timestamp,
});

const toGeolocationError = ({code, message}: GeolocationPositionError) =>
  new GeolocationError(
    code === GeolocationPositionError.PERMISSION_DENIED
      ? GeolocationErrorCode.PERMISSION_DENIED
      : GeolocationErrorCode.UNAVAILABLE,
    message,
  );

export const geolocation: Geolocation = {
  getCurrentPosition: () =>
    new Promise((resolve, reject) => {
      navigator.geolocation.getCurrentPosition(
        position => resolve(toPositionReading(position)),
        error => reject(toGeolocationError(error)),
      );
    }),
  watchPosition({timeout}, onReading, onError) {
    const watch = navigator.geolocation.watchPosition(
      position => onReading(toPositionReading(position)),
      error => onError(toGeolocationError(error)),
      {enableHighAccuracy: true, timeout},
    );
    return () => navigator.geolocation.clearWatch(watch);
  },
};
