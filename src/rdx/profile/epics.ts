import type {UnknownAction} from 'redux';
import {combineEpics} from 'redux-observable';
import {catchError, defer, filter, map, mergeMap, of, tap} from 'rxjs';

import {HttpClientError} from '../../http/HttpClientError';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionSelectors} from '../../session/SessionSelectors';
import {setUserToTrack} from '../../utils/analytics/setUserToTrack';
import {setActiveCityAction} from '../activeCity/actions';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {selectIsChargerConfigurationRequested} from '../charger/selectors';
import {flagsSyncFailureAction, flagsSyncSuccessAction, syncFeatureFlagsAsyncAction} from '../flags/actions';
import {SyncOptions} from '../flags/FeatureFlags';
import {flagsService} from '../flags/flagsService';
import type {ActionCreator} from '../helpers/actions';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import type {RootState} from '../rootState';
import {getUserProfileAsyncAction, saveOperationUserAgreementAction} from './actions';

const {authenticateAsync, logoutAsync, restoreSessionAsync} = CredentialsAuthActions;

const loginOrAgreementActions = [
  authenticateAsync.success,
  restoreSessionAsync.success,
  saveOperationUserAgreementAction.success,
];

const isAnyOf = (creators: Pick<ActionCreator<unknown>, 'match'>[]) => (action: UnknownAction) =>
  creators.some(creator => creator.match(action));

const authHookEpic: AppEpic = action$ =>
  action$.pipe(
    // If an agreement couldn't be saved, it may have been withdrawn. Its dialog would then cover the app forever.
    ofAction(...loginOrAgreementActions, saveOperationUserAgreementAction.failure),
    map(() => getUserProfileAsyncAction.request()),
  );

/** Syncs run in parallel: a new one doesn't cancel pending ones. */
const syncFlags = (...options: Parameters<typeof flagsService.syncFlags>) =>
  mergeMap(() =>
    defer(() => flagsService.syncFlags(...options)).pipe(
      map(() => flagsSyncSuccessAction()),
      catchError((error: Error) => of(flagsSyncFailureAction(error))),
    ),
  );

function shouldSyncAllFlags(action: UnknownAction, state: RootState): boolean {
  if (isAnyOf([setActiveCityAction, syncFeatureFlagsAsyncAction.request])(action)) return true;
  const isCitySelected = Boolean(getSelectedActiveCity(state));
  // At startup, the session is usually restored before the first position is known. If no city is selected, the flags
  // depend on that position. Otherwise, they have been synced when the city's configuration was requested.
  if (firstSensorPositionAction.match(action) && isCitySelected && selectIsChargerConfigurationRequested(state)) {
    return false;
  }
  if (isAnyOf([firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction])(action)) {
    return SessionSelectors.selectIsUserLoggedIn(state);
  }
  const isCityKnown = isCitySelected || selectPositionDataValueBySensorData(state) !== null;
  return isCityKnown && isAnyOf(loginOrAgreementActions)(action);
}

const syncAuthFlagsEpic: AppEpic = (action$, state$) =>
  action$.pipe(
    filter(action => shouldSyncAllFlags(action, state$.value)),
    syncFlags(),
  );

const getUserProfileEpic = createRequestEpic(getUserProfileAsyncAction, (_payload, {serverApi}) =>
  defer(() => serverApi.rentalOperationUser.chargerProfile()).pipe(
    tap(response => {
      if (!response?.profile) throw new HttpClientError.ResponseBodyParseError();
      void setUserToTrack(response.profile);
    }),
  ),
);

const redirectLogoutEpic: AppEpic = action$ =>
  action$.pipe(
    ofAction(logoutAsync.success, authenticateAsync.failure, restoreSessionAsync.failure),
    syncFlags({flagsToSync: SyncOptions.NO_AUTH_ONLY, shouldResetPreviouslyFetchedFlags: true}),
  );

const saveOperationUserAgreementEpic = createRequestEpic(
  saveOperationUserAgreementAction,
  async (payload, {serverApi}) => {
    await serverApi.rentalOperationUser.chargerSaveAgreement(payload);
    return payload;
  },
);

export const profileEpic = combineEpics(
  authHookEpic,
  syncAuthFlagsEpic,
  createRetryEpic(syncFeatureFlagsAsyncAction),
  getUserProfileEpic,
  createRetryEpic(getUserProfileAsyncAction),
  redirectLogoutEpic,
  saveOperationUserAgreementEpic,
);
