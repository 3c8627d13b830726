import {combineReducers} from 'redux';

import {appConfig} from '../../../app/config/appConfig';
import {CredentialsAuthActions} from '../../../session/CredentialsAuthActions';
import {SessionActions} from '../../../session/SessionActions';
import type {UserId} from '../../../session/sessionState';
import {decodeToken, getTokenUserId} from '../../../session/tokenPayload';
import {keepStatePerVehicle} from '../../helpers/focusedVehicle';
import {createReducer, createRequestHandlers, on} from '../../helpers/reducers';
import {initialRequestState, NetworkRequestState, type RequestSlice} from '../../helpers/requestState';
import {reportIssuesAsyncActions} from '../../reportIssues/actions';
import {resetOnWorkerChange} from '../../store/resetOnWorkerChange';
import {getVehicleDetailsAsyncAction} from '../../vehicle/details/actions';
import {
  type BatterySwapNotification,
  dismissBatterySwapSessionCompletedAction,
  dismissFailBatterySwapStateAction,
  dismissOpenBatteryCompartmentStateAction,
  failBatterySwapAsyncActions,
  openBatteryCompartmentAsyncActions,
  triggerBatterySwapSessionCompletedAction,
} from './actions';

/** The compartment opened last. Times are milliseconds, timeouts seconds. */
export interface LastOpenBatteryCompartment {
  vehicleUuid?: string;
  /** The worker who has opened it. */
  openedBy?: UserId;
  shouldBlockScreen: boolean;
  shouldBlockScreenImmediately: boolean;
  requestedOpenAt?: number;
  /** When it was last seen open. */
  confirmedOpenAt?: number;
  checkBlockTimeout?: number;
  reportIssueTimeout?: number;
}

const openBatteryCompartmentReducer = keepStatePerVehicle(
  createReducer<RequestSlice<undefined, unknown>>(initialRequestState, [
    ...createRequestHandlers(openBatteryCompartmentAsyncActions, {toData: () => undefined}),
    on(dismissOpenBatteryCompartmentStateAction, () => initialRequestState),
  ]),
);

interface FailBatterySwapState {
  requestState: NetworkRequestState;
  /** Whose swap is cancelled; absent once the next one has begun. */
  vehicleUuid?: string;
}

const initialFailBatterySwapState: FailBatterySwapState = {requestState: NetworkRequestState.NOT_REQUESTED};

/** One for all vehicles, because its banners stay when the worker goes on to another one. */
const failBatterySwapReducer = createReducer(initialFailBatterySwapState, [
  on(failBatterySwapAsyncActions.request, (_, {vehicle_uuid}) => ({
    requestState: NetworkRequestState.STARTED,
    vehicleUuid: vehicle_uuid,
  })),
  on(failBatterySwapAsyncActions.success, state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  on(failBatterySwapAsyncActions.failure, () => initialFailBatterySwapState),
  on(dismissFailBatterySwapStateAction, () => initialFailBatterySwapState),
  on(openBatteryCompartmentAsyncActions.success, ({requestState}) => ({requestState})),
]);

const failBatterySwapErrorReducer = keepStatePerVehicle(
  createReducer<{error?: Error}>({}, [
    on(failBatterySwapAsyncActions.failure, (_, error) => ({error})),
    on(failBatterySwapAsyncActions.request, () => ({})),
    on(dismissFailBatterySwapStateAction, () => ({})),
  ]),
);

/** The vehicle need not be watched any longer. */
export const isCompartmentCheckExpired = ({
  confirmedOpenAt,
  requestedOpenAt = 0,
  checkBlockTimeout = 0,
}: LastOpenBatteryCompartment) => (confirmedOpenAt ?? requestedOpenAt) + checkBlockTimeout * 1000 < Date.now();

/** Until it was seen open, it is taken to be open whatever the vehicle says. */
export const isAssumedOpen = ({shouldBlockScreenImmediately, confirmedOpenAt}: LastOpenBatteryCompartment) =>
  shouldBlockScreenImmediately && !confirmedOpenAt;

const initialLastOpenCompartment: LastOpenBatteryCompartment = {
  shouldBlockScreen: false,
  shouldBlockScreenImmediately: false,
};

const lastOpenBatteryCompartmentReducer = createReducer<LastOpenBatteryCompartment>(initialLastOpenCompartment, [
  on(openBatteryCompartmentAsyncActions.success, (_, response) => {
    const now = Date.now();
    return {
      vehicleUuid: response.vehicle_uuid,
      openedBy: response.opened_by,
      shouldBlockScreen: response.should_block_screen,
      shouldBlockScreenImmediately: response.should_block_screen_immediately,
      requestedOpenAt: now,
      confirmedOpenAt: response.should_block_screen_immediately ? undefined : now,
      checkBlockTimeout: response.check_block_timeout,
      reportIssueTimeout: response.report_issue_timeout,
    };
  }),
  on(getVehicleDetailsAsyncAction.success, (state, {details}) => {
    if (details.uuid !== state.vehicleUuid) return state;
    if (details.is_battery_compartment_open) {
      return state.checkBlockTimeout ? {...state, confirmedOpenAt: Date.now()} : state;
    }
    // From now on it is another worker who opens it. What does not block is forgotten with its banner.
    return state.shouldBlockScreen && !isAssumedOpen(state) && isCompartmentCheckExpired(state)
      ? initialLastOpenCompartment
      : state;
  }),
  on(dismissOpenBatteryCompartmentStateAction, () => initialLastOpenCompartment),
  on(SessionActions.logoutAsync.success, () => initialLastOpenCompartment),
  // Whose session has ended by itself still stands before the open vehicle.
  on(CredentialsAuthActions.authenticateAsync.success, (state, {accessToken}) =>
    state.openedBy !== undefined && state.openedBy === getTokenUserId(decodeToken(accessToken), appConfig.userIdKey)
      ? state
      : initialLastOpenCompartment,
  ),
  // Whoever has reported the vehicle need not wait until it can be closed.
  on(reportIssuesAsyncActions.success, (state, {vehicle_uuid}) =>
    vehicle_uuid === state.vehicleUuid ? initialLastOpenCompartment : state,
  ),
]);

const batterySwapSessionCompletedReducer = createReducer<BatterySwapNotification | null>(null, [
  on(triggerBatterySwapSessionCompletedAction, (_, notification) => notification),
  on(dismissBatterySwapSessionCompletedAction, () => null),
]);

export const swapBatteryReducer = combineReducers({
  ...resetOnWorkerChange({
    openBatteryCompartment: openBatteryCompartmentReducer,
    failBatterySwap: failBatterySwapReducer,
    failBatterySwapError: failBatterySwapErrorReducer,
    batterySwapSessionCompleted: batterySwapSessionCompletedReducer,
  }),
  lastOpenBatteryCompartment: lastOpenBatteryCompartmentReducer,
});
