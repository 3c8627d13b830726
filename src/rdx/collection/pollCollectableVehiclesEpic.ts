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
import {getCollectableVehiclesRequestIdentity} from './collectableVehiclesRequest';

const getVehiclesPollingPeriodMs = (state: RootState) =>
  selectVehiclesPollingInterval(state) || appConfig.vehiclesPollingInterval;

/**
 * When the app leaves the foreground, `pollCollectableVehiclesStopAction` is only dispatched if `isPollingTheNetwork`
 * is set. Rescheduling doesn't set this flag, so stop the timer here as well.
 */
const isAppLeavingForegroundAction = (action: UnknownAction) =>
  appStateChangedAction.match(action) && action.payload !== 'active';

export const pollCollectableVehiclesEpic = createPollEpic(getCollectableVehiclesListAsyncAction, {
  start: [pollCollectableVehiclesStartAction, rescheduleCollectableVehiclesPollingAction],
  stop: [pollCollectableVehiclesStopAction, {match: isAppLeavingForegroundAction}],
  initialDelayMs: ({startImmediately}, state) => (startImmediately ? 0 : getVehiclesPollingPeriodMs(state)),
  periodMs: (_start, state) => getVehiclesPollingPeriodMs(state),
  getIdentity: (_payload, state) => getCollectableVehiclesRequestIdentity(state),
});
