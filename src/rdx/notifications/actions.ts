import {createAsyncAction} from '../helpers/actions';

/** Payload: device data, which is sent to the backend unchanged. */
export const storeDeviceTokenAsyncAction = createAsyncAction<Record<string, unknown>>(
  '@appPushNotifications/STORE_DEVICE_TOKEN_REQUEST',
);
