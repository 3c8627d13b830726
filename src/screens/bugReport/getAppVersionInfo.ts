import {getApplicationId, getBuildNumber, getNativeVersion} from '../../platform/appInfo';
import {getDeviceInfo} from '../../platform/getDeviceInfo';

/** What a report says of the app's build and of the device. */
export const getAppVersionInfo = async () => ({
  appVersion: getNativeVersion(),
  buildVersion: getBuildNumber(),
  bundleIdentifier: getApplicationId(),
  ...getDeviceInfo(),
});
