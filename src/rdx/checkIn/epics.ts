import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../helpers/epics';
import {checkInScanActionAsync} from './actions';

const checkInScanEpic = createRequestEpic(checkInScanActionAsync, ({vehicle_handle, is_scanned}, {serverApi}) =>
  serverApi.rentalOrderCharger.checkInScan({vehicle_handle, is_scanned}),
);

export const checkInEpics = combineEpics(checkInScanEpic);
