import {combineEpics} from 'redux-observable';

import {appConfig} from '../../../app/config/appConfig';
import {createPollEpic} from '../../helpers/createPollEpic';
import {createRequestEpic} from '../../helpers/epics';
import {
  getCollectedVehiclesListAsyncAction,
  pollCollectedVehiclesStartAction,
  pollCollectedVehiclesStopAction,
} from './actions';

const pollCollectedVehiclesInDeploymentFlowEpic = createPollEpic(getCollectedVehiclesListAsyncAction, {
  start: [pollCollectedVehiclesStartAction],
  stop: [pollCollectedVehiclesStopAction],
  periodMs: () => appConfig.vehiclesPollingInterval,
});

const getCollectedVehiclesEpic = createRequestEpic(
  getCollectedVehiclesListAsyncAction,
  async (_payload, {serverApi}) => (await serverApi.rentalOrderCharger.vehicleGetCollectedList()).vehicles,
);

export const pollCollectedVehiclesEpics = combineEpics(
  pollCollectedVehiclesInDeploymentFlowEpic,
  getCollectedVehiclesEpic,
);
