import type {UnknownAction} from 'redux';

import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {HttpClientError} from '../../http/HttpClientError';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionActions} from '../../session/SessionActions';
import {setActiveCityAction} from '../activeCity/actions';
import {flagsSyncFailureAction, flagsSyncSuccessAction} from '../flags/actions';
import {flagsService} from '../flags/flagsService';
import {NetworkRequestState} from '../helpers/requestState';
import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {firstSensorPositionAction, nextPositionBySensorSignificantlyChangedAction} from '../position/actions';
import type {RootState} from '../rootState';
import {getUserProfileAsyncAction, saveOperationUserAgreementAction} from './actions';
import {profileEpic} from './epics';
import {profileReducer} from './reducer';
import * as selectors from './selectors';

const profile = {id: 7, first_name: 'Ada', last_name: 'Lo', roles: ['admin']} as UserProfile;
const tokens = {refreshToken: 'r', accessToken: 'a'};
const {authenticateAsync, logoutAsync, restoreSessionAsync} = CredentialsAuthActions;
const reading = {coords: {latitude: 1, longitude: 2}, timestamp: 3};

const createSessionAndPositionState = ({isLocated = false, isLoggedIn = false, selectedCity = 0}) =>
  ({
    activeCity: {selected: selectedCity},
    charger: {configuration: {requestState: NetworkRequestState.STARTED}},
    position: {sensorData: isLocated ? reading : null},
    session: {
      generic: {activeSessionType: 'credentials', userActivityTimestamp: 0},
      credentials: {authRequestState: 'unset', ...(isLoggedIn && tokens)},
    },
  }) as Partial<RootState>;

describe('profileReducer', () => {
  const held = profileReducer(undefined, getUserProfileAsyncAction.success({profile}));

  it.each<[string, UnknownAction, UserProfile | null]>([
    ['is reset when another worker logs in', authenticateAsync.success(tokens), null],
    ['is kept when the session is restored', restoreSessionAsync.success(tokens), profile],
    ['is kept while it is being reloaded', getUserProfileAsyncAction.request(), profile],
    ['is reset when the server rejects the request', getUserProfileAsyncAction.failure(new Error('no')), null],
    [
      'is kept after a lost response',
      getUserProfileAsyncAction.failure(new HttpClientError.RequestError('lost')),
      profile,
    ],
    ['is reset after a logout', SessionActions.logoutAsync.success(), null],
  ])('the profile %s', (_name, action, expected) => {
    expect(profileReducer(held, action).userProfile).toBe(expected);
  });

  it('hides an answered agreement immediately, but counts it as pending until the profile has been reloaded', () => {
    const pending = {...profile, pending_agreement_documents: [{id: 1}]} as UserProfile;
    const load = getUserProfileAsyncAction.success({profile: pending});
    const answer = saveOperationUserAgreementAction.success({agreement_document_id: 1});
    const stateAfter = (...actions: UnknownAction[]) =>
      ({profile: actions.reduce(profileReducer, undefined)}) as unknown as RootState;
    expect(selectors.selectFirstPendingAgreementDocumentList(stateAfter(load, answer))).toBeNull();
    expect(selectors.selectIsLocationAgreementAccepted(stateAfter(load, answer))).toBe(false);
    expect(selectors.selectFirstPendingAgreementDocumentList(stateAfter(load, answer, load))).toEqual({id: 1});
  });

  it('shows only the first failure and the first rejection while the request is retried', () => {
    const lost = (message: string) => new HttpClientError.RequestError(message);
    const shownErrors: unknown[] = [];
    [lost('a'), lost('b'), new Error('c'), new Error('d'), lost('e')].reduce((state, error) => {
      const next = profileReducer(state, getUserProfileAsyncAction.failure(error));
      shownErrors.push(next.userProfileError?.message);
      return next;
    }, held);
    expect(shownErrors).toEqual(['a', 'a', 'c', 'c', 'c']);
  });

  it('does not count as loading after the session has ended or the request has failed', () => {
    const waiting = [getUserProfileAsyncAction, saveOperationUserAgreementAction].reduce(
      (state, {request}) => profileReducer(state, (request as () => UnknownAction)()),
      held,
    );
    const stateWith = (profileSlice: typeof held, isLoggedIn: boolean) =>
      ({...createSessionAndPositionState({isLoggedIn}), profile: profileSlice}) as RootState;
    expect(selectors.selectIsUserProfileLoading(stateWith(waiting, true))).toBe(true);
    expect(selectors.selectIsUserProfileLoading(stateWith(waiting, false))).toBe(false);
    const rejected = profileReducer(waiting, getUserProfileAsyncAction.failure(new Error('no')));
    const retrying = profileReducer(rejected, getUserProfileAsyncAction.request());
    expect(selectors.selectIsUserProfileLoading(stateWith(retrying, true))).toBe(false);
    const next = profileReducer(waiting, authenticateAsync.success(tokens));
    expect(selectors.selectSaveAgreementInProgress(stateWith(next, true))).toBe(false);
  });
});

it.each([
  [{first_name: 'Ada', last_name: 'Lo'}, 'Ada Lo'],
  [{first_name: 'Ada', last_name: null}, 'Ada'],
  [{last_name: 'Lo'}, 'Lo'],
  [null, ''],
])('the full name of %j is "%s"', (userProfile, expected) => {
  expect(selectors.getProfileFullName({profile: {userProfile}} as never)).toBe(expected);
});

describe('role selectors', () => {
  it.each([
    [undefined, []],
    [
      ['contractor', 'contractor'],
      ['isUserContractor', 'isUserSingleRole'],
    ],
    [['advanced_contractor'], ['isUserContractor', 'isUserSingleRole']],
    [['patrol'], ['isUserSingleRole']],
    [
      ['mechanic', 'warehouse_manager'],
      ['isUserManager', 'isUserManagerOrMechanic', 'isUserMechanic', 'isUserWarehouseManager'],
    ],
  ])('for roles %p', (roles, expected) => {
    const state = {profile: {userProfile: roles ? {...profile, roles} : null}} as RootState;
    const predicates = Object.entries(selectors).filter(([name]) => name.startsWith('isUser'));
    expect(
      predicates
        .filter(([, select]) => select(state))
        .map(([name]) => name)
        .sort(),
    ).toEqual(expected);
  });
});

describe('profileEpic', () => {
  const syncFlags = jest.spyOn(flagsService, 'syncFlags');
  // Pass an observable instead of a promise, because the marble scheduler can't wait for promises.
  const mockSyncResponse = (response: unknown) => syncFlags.mockReturnValue(response as Promise<void>);
  beforeEach(() => syncFlags.mockReset());

  const noAuthOnly = [{flagsToSync: 'no_auth_only', shouldResetPreviouslyFetchedFlags: true}];

  it.each<[string, UnknownAction, Parameters<typeof createSessionAndPositionState>[0], unknown[] | undefined]>([
    ['a login with a known position', authenticateAsync.success(tokens), {isLocated: true}, []],
    ['a login without a position', authenticateAsync.success(tokens), {}, undefined],
    ['a restored session', restoreSessionAsync.success(tokens), {isLocated: true}, []],
    ['a restored session with a selected city', restoreSessionAsync.success(tokens), {selectedCity: 7}, []],
    ['a saved agreement', saveOperationUserAgreementAction.success({agreement_document_id: 1}), {isLocated: true}, []],
    ['a long move', nextPositionBySensorSignificantlyChangedAction(reading), {isLoggedIn: true}, []],
    ['the first position', firstSensorPositionAction(reading), {isLoggedIn: true}, []],
    [
      'the first position with a selected city',
      firstSensorPositionAction(reading),
      {isLoggedIn: true, selectedCity: 7},
      undefined,
    ],
    ['a long move while logged out', nextPositionBySensorSignificantlyChangedAction(reading), {}, undefined],
    ['a change of the active city, even if logged out', setActiveCityAction(null), {}, []],
    ['a logout', logoutAsync.success(), {}, noAuthOnly],
    ['a failed login', authenticateAsync.failure(new Error('no')), {}, noAuthOnly],
    ['a failed restore', restoreSessionAsync.failure(new Error('no')), {}, noAuthOnly],
  ])('syncs the right flags after %s', (_name, action, state, options) => {
    runEpicMarbles(({cold, hot, run, flush}) => {
      mockSyncResponse(cold('-s', {s: undefined}));
      run(profileEpic, hot('a', {a: action}), createSessionAndPositionState(state), {
        serverApi: {rentalOperationUser: {chargerProfile: () => cold('-')}},
      }).subscribe();
      flush();
    });
    expect(syncFlags.mock.calls).toEqual(options ? [options] : []);
  });

  it('does not cancel a flag sync when another one starts', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const error = new Error('no');
      syncFlags
        .mockReturnValueOnce(cold('---s', {s: undefined}) as never)
        .mockReturnValueOnce(cold('-#', {}, error) as never);
      expectObservable(
        run(profileEpic, hot('cc', {c: setActiveCityAction(5)}), createSessionAndPositionState({})),
      ).toBe('--fs', {
        f: flagsSyncFailureAction(error),
        s: flagsSyncSuccessAction(),
      });
    });
  });

  it.each([
    ['is stored', 'r---', '--p'],
    ['is only used for the latest request', 'rr--', '---p'],
    ['is ignored after a logout', 'rl--', ''],
  ])('the profile response %s', (_name, actions, expected) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const chargerProfile = () => cold('--p', {p: {profile}});
      const output = run(
        profileEpic,
        hot(actions, {r: getUserProfileAsyncAction.request(), l: SessionActions.logoutAsync.success()}),
        createSessionAndPositionState({}),
        {serverApi: {rentalOperationUser: {chargerProfile}}},
      );
      expectObservable(output).toBe(expected, {p: getUserProfileAsyncAction.success({profile})});
    });
  });
});
