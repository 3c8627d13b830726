import {combineReducers} from 'redux';

import {appConfig} from '../../../app/config/appConfig';
import {CredentialsAuthActions} from '../../../session/CredentialsAuthActions';
import {SessionActions} from '../../../session/SessionActions';
import type {UserId} from '../../../session/sessionState';
import {decodeTokenPayload, getUserIdFromTokenPayload} from '../../../session/tokenPayload';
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

/** The compartment that was opened last. Times are Unix timestamps in milliseconds, timeouts are in seconds. */
export interface LastOpenedBatteryCompartment {
  vehicleUuid?: string;
  openedBy?: UserId;
  shouldBlockScreen: boolean;
  shouldBlockScreenImmediately: boolean;
  requestedOpenAt?: number;
  /** Time when the compartment was last known to be open. Not set while the app only assumes that it's open. */
  confirmedOpenAt?: number;
  /** Time of the last request for vehicle details. Only updated while the compartment is assumed to be open. */
  detailsRequestedAt?: number;
  checkBlockTimeout?: number;
  reportIssueTimeout?: number;
}

const openBatteryCompartmentReducer = keepStatePerVehicle(
  createReducer<RequestSlice>(initialRequestState, [
    ...createRequestHandlers(openBatteryCompartmentAsyncActions, {ignoreResponse: true}),
    on(dismissOpenBatteryCompartmentStateAction, () => initialRequestState),
  ]),
);

interface FailBatterySwapSlice {
  requestState: NetworkRequestState;
  /** Vehicle whose swap was canceled. Removed when the next swap starts. */
  vehicleUuid?: string;
}

const initialFailBatterySwapState: FailBatterySwapSlice = {requestState: NetworkRequestState.NOT_REQUESTED};

/**
 * One state for all vehicles, because the banner about a canceled swap stays visible when the worker selects another
 * vehicle.
 */
const failBatterySwapReducer = createReducer(initialFailBatterySwapState, [
  on(failBatterySwapAsyncActions.request, (_, {vehicle_uuid}) => ({
    requestState: NetworkRequestState.STARTED,
    vehicleUuid: vehicle_uuid,
  })),
  on(failBatterySwapAsyncActions.success, state => ({...state, requestState: NetworkRequestState.SUCCESS})),
  on([failBatterySwapAsyncActions.failure, dismissFailBatterySwapStateAction], () => initialFailBatterySwapState),
  on(openBatteryCompartmentAsyncActions.success, ({requestState}) => ({requestState})),
]);

const failBatterySwapErrorReducer = keepStatePerVehicle(
  createReducer<{error?: Error}>({}, [
    on(failBatterySwapAsyncActions.failure, (_, error) => ({error})),
    on(failBatterySwapAsyncActions.request, () => ({})),
    on(dismissFailBatterySwapStateAction, () => ({})),
  ]),
);

/**
 * True if the compartment was last known to be open more than `checkBlockTimeout` seconds ago. The vehicle then no
 * longer needs to be polled.
 */
export const isCompartmentCheckExpired = ({
  confirmedOpenAt,
  requestedOpenAt = 0,
  checkBlockTimeout = 0,
}: LastOpenedBatteryCompartment) => (confirmedOpenAt ?? requestedOpenAt) + checkBlockTimeout * 1000 < Date.now();

/**
 * Some time passes until a vehicle reports that its compartment has been opened. Details that are requested after this
 * time are up to date.
 */
const OPEN_REPORT_TIMEOUT_MS = 15_000;

/**
 * True if the vehicle hasn't confirmed yet that its compartment was opened. Until then, we assume that it's open, even
 * if the vehicle reports that it's closed. After `OPEN_REPORT_TIMEOUT_MS`, we rely on the vehicle's reports.
 */
export const isOpeningUnconfirmed = ({shouldBlockScreenImmediately, confirmedOpenAt}: LastOpenedBatteryCompartment) =>
  shouldBlockScreenImmediately && !confirmedOpenAt;

const initialLastOpenedCompartmentState: LastOpenedBatteryCompartment = {
  shouldBlockScreen: false,
  shouldBlockScreenImmediately: false,
};

const lastOpenBatteryCompartmentReducer = createReducer<LastOpenedBatteryCompartment>(
  initialLastOpenedCompartmentState,
  [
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
    on(getVehicleDetailsAsyncAction.request, state =>
      isOpeningUnconfirmed(state) ? {...state, detailsRequestedAt: Date.now()} : state,
    ),
    on(getVehicleDetailsAsyncAction.success, (state, {details}) => {
      if (details.uuid !== state.vehicleUuid) return state;
      if (details.is_battery_compartment_open) {
        return state.checkBlockTimeout ? {...state, confirmedOpenAt: Date.now()} : state;
      }
      if (isOpeningUnconfirmed(state)) {
        const {requestedOpenAt = 0, detailsRequestedAt = 0} = state;
        if (detailsRequestedAt - requestedOpenAt <= OPEN_REPORT_TIMEOUT_MS) return state;
        // The compartment was opened and closed while there was no connection, or it never opened. Set
        // `confirmedOpenAt`, so that the app no longer assumes that the compartment is open.
        return {...state, confirmedOpenAt: requestedOpenAt};
      }
      // The compartment has been closed long enough, so stop tracking it. If it opens again, another worker must have
      // opened it. Compartments that don't block the screen are reset when their banner is dismissed.
      return state.shouldBlockScreen && isCompartmentCheckExpired(state) ? initialLastOpenedCompartmentState : state;
    }),
    on(
      [dismissOpenBatteryCompartmentStateAction, SessionActions.logoutAsync.success],
      () => initialLastOpenedCompartmentState,
    ),
    // Keep tracking the compartment if the same worker logs in again, for example after the session has expired. They
    // may still be next to the open vehicle.
    on(CredentialsAuthActions.authenticateAsync.success, (state, {accessToken}) => {
      const userId = getUserIdFromTokenPayload(decodeTokenPayload(accessToken), appConfig.userIdKey);
      const isSameWorker = userId !== undefined && userId === state.openedBy;
      return isSameWorker ? state : initialLastOpenedCompartmentState;
    }),
    // After reporting an issue with the vehicle, the worker doesn't have to wait until the compartment is closed.
    on(reportIssuesAsyncActions.success, (state, {vehicle_uuid}) =>
      vehicle_uuid === state.vehicleUuid ? initialLastOpenedCompartmentState : state,
    ),
  ],
);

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
