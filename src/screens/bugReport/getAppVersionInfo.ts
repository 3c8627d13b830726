import {getApplicationId, getBuildNumber, getNativeVersion} from '../../platform/appInfo';
import {getDeviceFacts} from '../../platform/deviceFacts';

/** What a report says of the app's build and of the device. */
export const getAppVersionInfo = async () => ({
  appVersion: getNativeVersion(),
  buildVersion: getBuildNumber(),
  bundleIdentifier: getApplicationId(),
  ...getDeviceFacts(),
});
