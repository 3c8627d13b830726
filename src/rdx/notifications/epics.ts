import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../helpers/epics';
import {storeDeviceTokenAsyncAction} from './actions';

const storeDeviceTokenEpic = createRequestEpic(storeDeviceTokenAsyncAction, async (device, {serverApi}) => {
  await serverApi.rentalOperationUser.chargerStoreUserDevice(device);
});

export const notificationsEpic = combineEpics(storeDeviceTokenEpic);
