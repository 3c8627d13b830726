import {createAsyncAction} from '../helpers/actions';

/** With the device record, which goes to the backend as it is. */
export const storeDeviceTokenAsyncAction = createAsyncAction<Record<string, unknown>>(
  '@appPushNotifications/STORE_DEVICE_TOKEN_REQUEST',
);
