import {createRequestEpic} from '../../helpers/epics';
import {loadIotErrorsInfoAction} from './actions';

export const serviceIotErrorsEpic = createRequestEpic(loadIotErrorsInfoAction, (payload, {serverApi}) =>
  serverApi.rentalOrderCharger.serviceIotGetErrorsInfo(payload),
);
