import {appConfig} from '../../app/config/appConfig';
import {setMapAccessToken} from '../../platform/map/mapAccessToken';
import {MapType} from '../../rdx/map/MapType';

const {key, zelvoCustomStyleUrl, darkMode, satelliteStyleUrl} = appConfig.mapbox;

setMapAccessToken(key, [zelvoCustomStyleUrl, darkMode, satelliteStyleUrl]);

/** For small maps, which use the light style in every theme. */
export const lightMapStyleUrl = zelvoCustomStyleUrl;

export function getMapStyleUrl(mapType: MapType, isDarkMode: boolean): string {
  if (mapType === MapType.Satellite) return satelliteStyleUrl;
  return isDarkMode ? darkMode : zelvoCustomStyleUrl;
}
