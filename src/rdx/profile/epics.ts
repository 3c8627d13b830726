import {combineEpics} from 'redux-observable';
import {catchError, defer, filter, map, merge, mergeMap, of} from 'rxjs';

import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionSelectors} from '../../session/SessionSelectors';
import {setUserToTrack} from '../../utils/analytics/setUserToTrack';
import {setActiveCityAction} from '../activeCity/actions';
import {getSelectedActiveCity} from '../activeCity/selectors';
import {requireResponseFields} from '../api/requireResponseFields';
import {selectIsChargerConfigurationRequested} from '../charger/selectors';
import {flagsSyncFailureAction, flagsSyncSuccessAction, syncFeatureFlagsAsyncAction} from '../flags/actions';
import {SyncOptions} from '../flags/FeatureFlags';
import {flagsService} from '../flags/flagsService';
import {createRetryEpic} from '../helpers/createRetryEpic';
import {type AppEpic, createRequestEpic, ofAction} from '../helpers/epics';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import {getUserProfileAsyncAction, saveOperationUserAgreementAction} from './actions';

const {authenticateAsync, logoutAsync, restoreSessionAsync} = CredentialsAuthActions;

const loginOrAgreementActions = [
  authenticateAsync.success,
  restoreSessionAsync.success,
  saveOperationUserAgreementAction.success,
];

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

/** Syncs the flags whenever the worker or their city may have changed. */
const syncAuthFlagsEpic: AppEpic = (action$, state$) => {
  const isLoggedIn = () => SessionSelectors.selectIsUserLoggedIn(state$.value);
  const isCitySelected = () => Boolean(getSelectedActiveCity(state$.value));
  const isPositionKnown = () => selectPositionDataValueBySensorData(state$.value) !== null;
  return merge(
    action$.pipe(ofAction(setActiveCityAction, syncFeatureFlagsAsyncAction.request)),
    action$.pipe(
      ofAction(...loginOrAgreementActions),
      filter(() => isCitySelected() || isPositionKnown()),
    ),
    action$.pipe(
      ofAction(firstSensorPositionAction),
      // If a city is selected, the flags have already been synced when its configuration was requested.
      filter(() => isLoggedIn() && !(isCitySelected() && selectIsChargerConfigurationRequested(state$.value))),
    ),
    action$.pipe(ofAction(nextPositionBySensorSignificantlyChangedAction), filter(isLoggedIn)),
  ).pipe(syncFlags());
};

const getUserProfileEpic = createRequestEpic(
  getUserProfileAsyncAction,
  (_payload, {serverApi}) => serverApi.rentalOperationUser.chargerProfile(),
  {
    check: response => requireResponseFields(response, 'profile'),
    andThen: (_payload, _state, {response}) => {
      void setUserToTrack(response.profile);
      return [];
    },
  },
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
