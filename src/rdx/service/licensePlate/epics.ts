import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {parseLicensePlateAsyncAction, replaceLicensePlateAsyncAction} from './actions';

const parseLicensePlateEpic = createRequestEpic(parseLicensePlateAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.vehicleParseLicencePlate(payload),
);

const replaceLicensePlateEpic = createRequestEpic(replaceLicensePlateAsyncAction, async (payload, {serverApi}) => {
  await serverApi.rentalOrderCharger.serviceReplaceLicencePlate(payload);
});

export const licensePlateEpic = combineEpics(parseLicensePlateEpic, replaceLicensePlateEpic);
