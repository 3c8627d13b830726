import {combineEpics} from 'redux-observable';
import {defer, filter, map, withLatestFrom} from 'rxjs';

import {appConfig} from '../../../app/config/appConfig';
import {createPollEpic, watchIsInFlight} from '../../helpers/createPollEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../../helpers/epics';
import {vehicleStateAsyncActions} from '../../service/vehicleAndReports/actions';
import {deriveContextFromNavigationStack} from '../deriveContextFromNavigationStack';
import {selectSelectedVehicleId} from '../selectors';
import {makeVehicleHandleForId} from '../vehicleHandles';
import {
  getVehicleDetailsAction,
  getVehicleDetailsAsyncAction,
  pollVehicleDetailsStartAction,
  pollVehiclesDetailsStopAction,
} from './actions';
import {selectVehicleDetailsIsLoadingByHandle} from './selectors';

/**
 * Uses the same identity for all vehicles, so that a background refresh can't replace the request that the worker is
 * waiting for.
 */
const getSharedRequestIdentity = () => 'any vehicle';

const getVehicleDetailsRequestEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getVehicleDetailsAction),
    filter(({payload}) => !selectVehicleDetailsIsLoadingByHandle(state$.value, payload.vehicleHandle)),
    withLatestFrom(watchIsInFlight(getVehicleDetailsAsyncAction, action$, state$, getSharedRequestIdentity)),
    filter(([{payload}, isInFlight]) => !(payload.inBackground && isInFlight(payload))),
    map(([{payload}]) => getVehicleDetailsAsyncAction.request(payload)),
  );

const getVehicleDetailsEpic = createRequestEpic(
  getVehicleDetailsAsyncAction,
  ({vehicleHandle, isScanned}, {serverApi}) =>
    defer(() =>
      serverApi.rentalOrderCharger.vehicleGetDetailsByIdentifier({
        vehicle_handle: vehicleHandle,
        is_scanned: isScanned,
        context: deriveContextFromNavigationStack(),
      }),
    ).pipe(map(details => ({vehicleHandle, details}))),
  {
    andThen: ({vehicleHandle, inBackground, isVehicleStateRequired}) =>
      isVehicleStateRequired ? [vehicleStateAsyncActions.request({vehicle_handle: vehicleHandle, inBackground})] : [],
    toFailure: (error, {vehicleHandle, inBackground}) => ({vehicleHandle, error, inBackground}),
  },
);

const pollVehiclesDetailsEpic = createPollEpic(getVehicleDetailsAsyncAction, {
  start: [pollVehicleDetailsStartAction],
  stop: [pollVehiclesDetailsStopAction],
  initialDelayMs: start => start?.initialDelayMs ?? appConfig.vehicleDetailsPollingInterval,
  periodMs: start => start?.periodMs ?? appConfig.vehicleDetailsPollingInterval,
  payload: (start, state) => {
    const selectedId = selectSelectedVehicleId(state);
    const vehicleHandle = start?.vehicleHandle ?? (selectedId ? makeVehicleHandleForId(selectedId) : undefined);
    return vehicleHandle ? {vehicleHandle, isScanned: false, inBackground: true} : null;
  },
  getIdentity: getSharedRequestIdentity,
});

export const vehicleDetailsEpic = combineEpics(
  getVehicleDetailsRequestEpic,
  getVehicleDetailsEpic,
  pollVehiclesDetailsEpic,
);
