import {appConfig} from '../../app/config/appConfig';
import {MapType} from '../../rdx/map/MapType';

const {zelvoCustomStyleUrl, darkMode, satelliteStyleUrl} = appConfig.mapbox;

export function getMapStyleUrl(mapType: MapType, isDarkMode: boolean): string {
  if (mapType === MapType.Satellite) return satelliteStyleUrl;
  return isDarkMode ? darkMode : zelvoCustomStyleUrl;
}
