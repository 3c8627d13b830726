import {combineEpics} from 'redux-observable';
import {defer, filter, map, mergeMap, pairwise, withLatestFrom} from 'rxjs';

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
  type VehicleDetailsRequest,
} from './actions';
import {selectVehicleDetailsByHandle, selectVehicleDetailsIsLoadingByHandle} from './selectors';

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

/**
 * Loads the repair record if another request for the same vehicle replaces the one that should have loaded it. For
 * example, the app checks whether a vehicle was unlocked while the repair card is still being refreshed.
 */
const loadRecordOfReplacedRequestEpic: AppEpic = (action$, state$) => {
  const {request, success, failure, dropResponseOn = []} = getVehicleDetailsAsyncAction;
  const selectDetails = ({vehicleHandle}: VehicleDetailsRequest) =>
    selectVehicleDetailsByHandle(state$.value, vehicleHandle);
  return action$.pipe(
    ofAction(request, success, failure, ...dropResponseOn),
    pairwise(),
    mergeMap(([previous, next]) => {
      if (!request.match(previous) || !previous.payload.isVehicleStateRequired) return [];
      if (!request.match(next) || next.payload.isVehicleStateRequired) return [];
      const {vehicleHandle: vehicle_handle, inBackground} = previous.payload;
      const details = selectDetails(previous.payload);
      return details && details === selectDetails(next.payload)
        ? [vehicleStateAsyncActions.request({vehicle_handle, inBackground})]
        : [];
    }),
  );
};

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
  loadRecordOfReplacedRequestEpic,
  pollVehiclesDetailsEpic,
);
