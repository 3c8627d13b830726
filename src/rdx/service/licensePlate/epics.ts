import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {createReloadAfterLateResponse} from '../createReloadAfterLateResponse';
import {createVehicleReload} from '../createVehicleReload';
import {parseLicensePlateAsyncAction, replaceLicensePlateAsyncAction} from './actions';

const parseLicensePlateEpic = createRequestEpic(parseLicensePlateAsyncAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.vehicleParseLicencePlate(payload),
);

const replaceLicensePlateEpic = createRequestEpic(
  replaceLicensePlateAsyncAction,
  async (payload, {serverApi}) => {
    await serverApi.rentalOrderCharger.serviceReplaceLicencePlate(payload);
  },
  {
    andThen: createReloadAfterLateResponse(createVehicleReload),
  },
);

export const licensePlateEpic = combineEpics(parseLicensePlateEpic, replaceLicensePlateEpic);
