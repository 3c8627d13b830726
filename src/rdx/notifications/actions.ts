import {createAsyncAction} from '../helpers/actions';

/** With the device record, which goes to the backend as it is. */
export const storeDeviceTokenAsyncAction = createAsyncAction<Record<string, unknown>>({
  request: '@appPushNotifications/STORE_DEVICE_TOKEN_REQUEST',
  success: '@appPushNotifications/STORE_DEVICE_TOKEN_SUCCESS',
  failure: '@appPushNotifications/STORE_DEVICE_TOKEN_FAILURE',
});
