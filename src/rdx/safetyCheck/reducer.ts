import type {VehicleIssueSelection} from '../../gen/didodoVazaz/records/VehicleIssueSelection';
import {isResponseLost} from '../../http/isResponseLost';
import type {AsyncActionCreators} from '../helpers/actions';
import {createReducer, on} from '../helpers/reducers';
import {
  addReportedIssues,
  clearSafetyCheckError,
  clearSafetyCheckState,
  lockAndCancelSafetyCheckAsyncAction,
  lockAndCompleteSafetyCheckAsyncAction,
  lockVehicleAsyncAction,
  removeReportedIssues,
  unlockAndStartSafetyCheckAsyncAction,
  unlockForSafetyCheckAsyncAction,
} from './actions';

interface SafetyCheckStepState {
  isRequesting?: boolean;
  isSuccessful?: boolean;
  error?: Error;
}

interface SafetyCheckSlice {
  /** If a response was lost, the server may have unlocked the vehicle or started the check. */
  start: SafetyCheckStepState & {hasLostResponse?: boolean};
  cancel: SafetyCheckStepState;
  complete: SafetyCheckStepState;
  /** `unlockedUntil` is a Unix timestamp in seconds. */
  unlock: Omit<SafetyCheckStepState, 'isSuccessful'> & {unlockedUntil?: number};
  lock: Omit<SafetyCheckStepState, 'isSuccessful'>;
  /** In the order in which they were selected. */
  reported_issues: VehicleIssueSelection[];
}

type SafetyCheckStepName = Exclude<keyof SafetyCheckSlice, 'reported_issues'>;

export const initialSafetyCheckState: SafetyCheckSlice = {
  start: {},
  cancel: {},
  complete: {},
  unlock: {},
  lock: {},
  reported_issues: [],
};

const change = <Name extends SafetyCheckStepName>(
  state: SafetyCheckSlice,
  name: Name,
  changes: SafetyCheckSlice[Name],
): SafetyCheckSlice => ({...state, [name]: {...state[name], ...changes}});

/** Creates the handlers for the request and failure actions, which are the same for all steps. */
const createSafetyCheckStepHandlers = <Request, Success>(
  name: SafetyCheckStepName,
  action: AsyncActionCreators<Request, Success>,
) => [
  on(action.request, (state: SafetyCheckSlice) => change(state, name, {isRequesting: true, error: undefined})),
  on(action.failure, (state: SafetyCheckSlice, error) => change(state, name, {isRequesting: false, error})),
];

const done: SafetyCheckStepState = {isRequesting: false, isSuccessful: true};

export const safetyCheckReducer = createReducer(initialSafetyCheckState, [
  ...createSafetyCheckStepHandlers('unlock', unlockForSafetyCheckAsyncAction),
  on(unlockForSafetyCheckAsyncAction.success, (state, {unlocked_for_test_until: unlockedUntil}) =>
    change(state, 'unlock', {isRequesting: false, unlockedUntil}),
  ),
  ...createSafetyCheckStepHandlers('lock', lockVehicleAsyncAction),
  on(lockVehicleAsyncAction.success, state =>
    change(change(state, 'lock', {isRequesting: false}), 'unlock', {unlockedUntil: undefined}),
  ),
  ...createSafetyCheckStepHandlers('start', unlockAndStartSafetyCheckAsyncAction),
  on(unlockAndStartSafetyCheckAsyncAction.success, state => change(state, 'start', done)),
  on(unlockAndStartSafetyCheckAsyncAction.failure, (state, error) =>
    isResponseLost(error) ? change(state, 'start', {hasLostResponse: true}) : state,
  ),
  ...createSafetyCheckStepHandlers('cancel', lockAndCancelSafetyCheckAsyncAction),
  on(lockAndCancelSafetyCheckAsyncAction.success, state => ({...change(state, 'cancel', done), reported_issues: []})),
  ...createSafetyCheckStepHandlers('complete', lockAndCompleteSafetyCheckAsyncAction),
  // Keep the selected issues, because the final message depends on them.
  on(lockAndCompleteSafetyCheckAsyncAction.success, state => change(state, 'complete', done)),
  on(addReportedIssues, (state, issue) => ({...state, reported_issues: [...state.reported_issues, issue]})),
  on(removeReportedIssues, (state, issue) => ({
    ...state,
    reported_issues: state.reported_issues.filter(
      one =>
        one.vehicle_issue_category_id !== issue.vehicle_issue_category_id ||
        one.vehicle_issue_subcategory_id !== issue.vehicle_issue_subcategory_id,
    ),
  })),
  on(clearSafetyCheckError, state =>
    (['start', 'unlock', 'cancel', 'complete', 'lock'] as const).reduce(
      (current, name) => change(current, name, {error: undefined}),
      state,
    ),
  ),
  on(clearSafetyCheckState, () => initialSafetyCheckState),
]);
