import {combineEpics} from 'redux-observable';

import {createRequestEpic} from '../../helpers/epics';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {makeVehicleHandleForUuid} from '../../vehicle/vehicleHandles';
import {createReloadAfterLateResponse} from '../createReloadAfterLateResponse';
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
    andThen: createReloadAfterLateResponse(uuid =>
      getVehicleDetailsAsyncAction.request({
        vehicleHandle: makeVehicleHandleForUuid(uuid),
        inBackground: true,
        // This request replaces a pending refresh of the card, so it must load everything that the refresh would have
        // loaded.
        isVehicleStateRequired: true,
      }),
    ),
  },
);

export const licensePlateEpic = combineEpics(parseLicensePlateEpic, replaceLicensePlateEpic);
