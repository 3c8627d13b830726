import {createSelector} from 'reselect';

import {ChargerType} from '../../gen/didodoVazaz/enums/ChargerType';
import type {AgreementDocument, UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {SessionSelectors} from '../../session/SessionSelectors';
import {NetworkRequestState} from '../helpers/requestState';
import type {RootState} from '../rootState';

const emptyAgreementDocuments: AgreementDocument[] = [];
const emptyCities: UserProfile['cities'] = [];

export const getUserProfile = (state: RootState) => state.profile.userProfile;
export const getUserProfileId = (state: RootState) => getUserProfile(state)?.id ?? null;
export const getProfileFullName = createSelector([getUserProfile], profile =>
  [profile?.first_name, profile?.last_name].filter(Boolean).join(' '),
);
export const selectUserProfileError = (state: RootState) => state.profile.userProfileError;
/**
 * False after the session has ended, because pending requests then never get a response. Also false after a failure, so
 * that the worker can log in again while the request is being retried.
 */
export const selectIsUserProfileLoading = (state: RootState) =>
  SessionSelectors.selectIsUserLoggedIn(state) &&
  !selectUserProfileError(state) &&
  state.profile.userProfileRequestState === NetworkRequestState.STARTED;

const createHasRoleSelector =
  (...roles: ChargerType[]) =>
  (state: RootState) =>
    roles.some(role => getUserProfile(state)?.roles?.includes(role));

export const isUserAdmin = createHasRoleSelector(ChargerType.ADMIN);
export const isUserWarehouseManager = createHasRoleSelector(ChargerType.WAREHOUSE_MANAGER);
export const isUserMechanic = createHasRoleSelector(ChargerType.MECHANIC);
export const isUserContractor = createHasRoleSelector(ChargerType.CONTRACTOR, ChargerType.ADVANCED_CONTRACTOR);
export const isUserElectronicTechnician = createHasRoleSelector(ChargerType.ELECTRONIC_TECHNICIAN);
export const isUserCityOfficial = createHasRoleSelector(ChargerType.CITY_OFFICIAL);
export const isUserManager = createHasRoleSelector(ChargerType.ADMIN, ChargerType.WAREHOUSE_MANAGER);
export const isUserManagerOrMechanic = createHasRoleSelector(
  ChargerType.ADMIN,
  ChargerType.WAREHOUSE_MANAGER,
  ChargerType.MECHANIC,
);
export const isUserSingleRole = (state: RootState) => new Set(getUserProfile(state)?.roles).size === 1;

/** Omits invalid entries from the server, such as cities without a numeric ID. */
export const getAvailableCities = createSelector([(state: RootState) => getUserProfile(state)?.cities], cities => {
  const usable = Array.isArray(cities) ? cities.filter(city => typeof city?.id === 'number') : [];
  return usable.length ? usable : emptyCities;
});

export const selectPendingAgreementDocumentList = (state: RootState) =>
  getUserProfile(state)?.pending_agreement_documents ?? emptyAgreementDocuments;
/** Skips answered documents, so that the worker doesn't have to wait until the profile has been reloaded. */
export const selectFirstPendingAgreementDocumentList = (state: RootState) =>
  selectPendingAgreementDocumentList(state).find(({id}) => !state.profile.answeredAgreementIds.includes(id)) ?? null;
/**
 * Doesn't skip answered documents. If the worker has closed a document without confirming it, only the reloaded profile
 * shows whether the server still waits for their consent.
 */
export const selectIsLocationAgreementAccepted = (state: RootState) =>
  selectPendingAgreementDocumentList(state).length === 0;
export const selectSaveAgreementInProgress = (state: RootState) =>
  state.profile.saveAgreementNetworkState === NetworkRequestState.STARTED;
