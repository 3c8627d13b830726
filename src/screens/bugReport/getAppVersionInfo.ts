import {getApplicationId, getBuildNumber, getNativeVersion} from '../../platform/appInfo';
import {getDeviceInfo} from '../../platform/getDeviceInfo';

/** Returns information about the app's build and the device for bug reports. */
export const getAppVersionInfo = async () => ({
  appVersion: getNativeVersion(),
  buildVersion: getBuildNumber(),
  bundleIdentifier: getApplicationId(),
  ...getDeviceInfo(),
});
