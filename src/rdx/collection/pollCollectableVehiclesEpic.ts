import type {UnknownAction} from 'redux';

import {appConfig} from '../../app/config/appConfig';
import {appStateChangedAction} from '../appState/actions';
import {selectVehiclesPollingInterval} from '../charger/selectors';
import {createPollEpic} from '../helpers/createPollEpic';
import type {RootState} from '../rootState';
import {
  getCollectableVehiclesListAsyncAction,
  pollCollectableVehiclesStartAction,
  pollCollectableVehiclesStopAction,
  rescheduleCollectableVehiclesPollingAction,
} from './actions';
import {identifyCollectableVehiclesRequest} from './collectableVehiclesRequest';

const getPeriod = (state: RootState) => selectVehiclesPollingInterval(state) || appConfig.vehiclesPollingInterval;

/** A reschedule starts the timer without the flag that would have it stopped. */
const leavesForeground = (action: UnknownAction) => appStateChangedAction.match(action) && action.payload !== 'active';

export const pollCollectableVehiclesEpic = createPollEpic(getCollectableVehiclesListAsyncAction, {
  start: [pollCollectableVehiclesStartAction, rescheduleCollectableVehiclesPollingAction],
  stop: [pollCollectableVehiclesStopAction, {match: leavesForeground}],
  delay: ({startImmediately}, state) => (startImmediately ? 0 : getPeriod(state)),
  period: (_start, state) => getPeriod(state),
  identify: (_payload, state) => identifyCollectableVehiclesRequest(state),
});
