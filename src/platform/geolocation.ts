import {getCurrentPositionAsync, hasServicesEnabledAsync, LocationAccuracy, watchPositionAsync} from 'expo-location';

import {type Geolocation, GeolocationError, GeolocationErrorCode} from './geolocation.types';

const codes: Record<string, GeolocationErrorCode> = {
  ERR_LOCATION_UNAUTHORIZED: GeolocationErrorCode.PERMISSION_DENIED,
  ERR_LOCATION_SETTINGS_UNSATISFIED: GeolocationErrorCode.SETTINGS_NOT_SATISFIED,
};

const toGeolocationError = ({code = '', message}: {code?: string; message?: string}) =>
  new GeolocationError(codes[code] ?? GeolocationErrorCode.UNAVAILABLE, message);

/** True if location was turned on at the last request for a position. Undefined before the first request. */
let wasLocationOn: boolean | undefined;

export const geolocation: Geolocation = {
  async getCurrentPosition() {
    const isLocationOn = await hasServicesEnabledAsync();
    // Android's dialog for turning on location also appears if location is on, but "Location accuracy" is off. The
    // dialog pauses the app, and the app requests a position again when it resumes. So allow the dialog only if location
    // was turned on or off in between, otherwise it would keep coming back.
    const mayShowUserSettingsDialog = isLocationOn !== wasLocationOn;
    wasLocationOn = isLocationOn;
    return getCurrentPositionAsync({mayShowUserSettingsDialog}).catch(error => {
      throw toGeolocationError(error);
    });
  },
  watchPosition({distanceFilter, interval}, onReading, onError) {
    const started = watchPositionAsync(
      {
        accuracy: LocationAccuracy.High,
        distanceInterval: distanceFilter,
        timeInterval: interval,
        mayShowUserSettingsDialog: false,
      },
      onReading,
      reason => onError(new GeolocationError(GeolocationErrorCode.UNAVAILABLE, reason)),
    );
    started.catch(error => onError(toGeolocationError(error)));
    return () => {
      started.then(
        watch => watch.remove(),
        () => undefined,
      );
    };
  },
};
