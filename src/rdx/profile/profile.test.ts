import type {UnknownAction} from 'redux';

import type {UserProfile} from '../../gen/didodoVazaz/records/UserProfile';
import {HttpClientError} from '../../http/HttpClientError';
import {CredentialsAuthActions} from '../../session/CredentialsAuthActions';
import {SessionActions} from '../../session/SessionActions';
import {setActiveCityAction} from '../activeCity/actions';
import {flagsSyncFailureAction, flagsSyncSuccessAction} from '../flags/actions';
import {flagsService} from '../flags/flagsService';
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

const createState = ({isLocated = false, isLoggedIn = false}) =>
  ({
    position: {sensorData: isLocated ? reading : null},
    session: {
      generic: {activeSessionType: 'credentials', userActivityTimestamp: 0},
      credentials: {authRequestState: 'unset', ...(isLoggedIn && tokens)},
    },
  }) as Partial<RootState>;

describe('profileReducer', () => {
  const held = profileReducer(undefined, getUserProfileAsyncAction.success({profile}));

  it.each<[string, UnknownAction, UserProfile | null]>([
    ['goes when another worker logs in', authenticateAsync.success(tokens), null],
    ['stays when the session is restored', restoreSessionAsync.success(tokens), profile],
    ['stays while it is loaded again', getUserProfileAsyncAction.request(), profile],
    ['goes when it is refused', getUserProfileAsyncAction.failure(new Error('no')), null],
    [
      'stays when its answer is lost',
      getUserProfileAsyncAction.failure(new HttpClientError.RequestError('lost')),
      profile,
    ],
    ['goes with a logout', SessionActions.logoutAsync.success(), null],
  ])('the profile %s', (_name, action, expected) => {
    expect(profileReducer(held, action).userProfile).toBe(expected);
  });

  it('is asked for again and again, but tells only its first failure and what a refusal says', () => {
    const lost = (message: string) => new HttpClientError.RequestError(message);
    const told: unknown[] = [];
    [lost('a'), lost('b'), new Error('c'), new Error('d'), lost('e')].reduce((state, error) => {
      const next = profileReducer(state, getUserProfileAsyncAction.failure(error));
      told.push(next.userProfileError?.message);
      return next;
    }, held);
    expect(told).toEqual(['a', 'a', 'c', 'c', 'c']);
  });

  it('nobody waits for an answer that was meant for a session that has ended, nor for one after a failure', () => {
    const waiting = [getUserProfileAsyncAction, saveOperationUserAgreementAction].reduce(
      (state, {request}) => profileReducer(state, (request as () => UnknownAction)()),
      held,
    );
    const stateWith = (profileSlice: typeof held, isLoggedIn: boolean) =>
      ({...createState({isLoggedIn}), profile: profileSlice}) as RootState;
    expect(selectors.selectIsUserProfileLoading(stateWith(waiting, true))).toBe(true);
    expect(selectors.selectIsUserProfileLoading(stateWith(waiting, false))).toBe(false);
    const refused = profileReducer(waiting, getUserProfileAsyncAction.failure(new Error('no')));
    const askingAgain = profileReducer(refused, getUserProfileAsyncAction.request());
    expect(selectors.selectIsUserProfileLoading(stateWith(askingAgain, true))).toBe(false);
    const next = profileReducer(waiting, authenticateAsync.success(tokens));
    expect(selectors.selectSaveAgreementInProgress(stateWith(next, true))).toBe(false);
  });
});

describe('role predicates', () => {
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
  ])('of %p', (roles, expected) => {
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
  // The marble scheduler cannot await a promise.
  const answerSync = (response: unknown) => syncFlags.mockReturnValue(response as Promise<void>);
  beforeEach(() => syncFlags.mockReset());

  const noAuthOnly = [{flagsToSync: 'no_auth_only', shouldResetPreviouslyFetchedFlags: true}];

  it.each<[string, UnknownAction, Parameters<typeof createState>[0], unknown[] | undefined]>([
    ['a login with a position', authenticateAsync.success(tokens), {isLocated: true}, []],
    ['a login without a position', authenticateAsync.success(tokens), {}, undefined],
    ['a restore', restoreSessionAsync.success(tokens), {isLocated: true}, []],
    ['a saved agreement', saveOperationUserAgreementAction.success(), {isLocated: true}, []],
    ['a long move', nextPositionBySensorSignificantlyChangedAction(reading), {isLoggedIn: true}, []],
    ['the first position', firstSensorPositionAction(reading), {isLoggedIn: true}, []],
    ['a long move while logged out', nextPositionBySensorSignificantlyChangedAction(reading), {}, undefined],
    ['another city, even none and logged out', setActiveCityAction(null), {}, []],
    ['a logout', logoutAsync.success(), {}, noAuthOnly],
    ['a failed login', authenticateAsync.failure(new Error('no')), {}, noAuthOnly],
    ['a failed restore', restoreSessionAsync.failure(new Error('no')), {}, noAuthOnly],
  ])('flags after %s', (_name, action, state, options) => {
    runEpicMarbles(({cold, hot, run, flush}) => {
      answerSync(cold('-s', {s: undefined}));
      run(profileEpic, hot('a', {a: action}), createState(state), {
        serverApi: {rentalOperationUser: {chargerProfile: () => cold('-')}},
      }).subscribe();
      flush();
    });
    expect(syncFlags.mock.calls).toEqual(options ? [options] : []);
  });

  it('no flag sync cancels another', () => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const error = new Error('no');
      syncFlags
        .mockReturnValueOnce(cold('---s', {s: undefined}) as never)
        .mockReturnValueOnce(cold('-#', {}, error) as never);
      expectObservable(run(profileEpic, hot('cc', {c: setActiveCityAction(5)}), createState({}))).toBe('--fs', {
        f: flagsSyncFailureAction(error),
        s: flagsSyncSuccessAction(),
      });
    });
  });

  it.each([
    ['is held', 'r---', '--p'],
    ['of the newest request counts', 'rr--', '---p'],
    ['that comes after a logout is dropped', 'rl--', ''],
  ])('the profile answer %s', (_name, actions, expected) => {
    runEpicMarbles(({cold, hot, run, expectObservable}) => {
      const chargerProfile = () => cold('--p', {p: {profile}});
      const output = run(
        profileEpic,
        hot(actions, {r: getUserProfileAsyncAction.request(), l: SessionActions.logoutAsync.success()}),
        createState({}),
        {serverApi: {rentalOperationUser: {chargerProfile}}},
      );
      expectObservable(output).toBe(expected, {p: getUserProfileAsyncAction.success({profile})});
    });
  });
});
