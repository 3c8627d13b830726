import {defaultCity} from '../devBackend/cities';
import type {DevControls} from '../devBackend/DevControls';
import {toUserProfile} from '../devBackend/features/users';
import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {SessionRequestState} from '../src/session/SessionRequestState';
import {SessionType} from '../src/session/SessionType';
import {AsyncStorageKeys} from '../src/utils/asyncStorage/AsyncStorageKeys';

/** Serializes a slice the way the app stores it: as a JSON object whose values are JSON strings. */
const serializeSlice = (fields: object) =>
  JSON.stringify(Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)])));

/** Returns the app's local storage entries for a logged-in user with this role. */
export function createLoginStorageEntries(backend: DevControls, role: ChargerType): [key: string, value: string][] {
  const user = Object.values(backend.liveState.users).find(({username}) => username === role);
  if (!user) throw new Error(`Nobody can log in as "${role}"; the roles are ${Object.values(ChargerType).join(', ')}`);
  const refreshToken = `stored-login-of-${role}`;
  backend.patchState({refresh_tokens: {[refreshToken]: {charger_id: user.id}}});
  const accessToken = backend.accessTokens.issue(user.id);
  const session = {
    // Plain-text tokens, as stored by old versions of the app. The app encrypts them when it starts.
    credentials: {authRequestState: SessionRequestState.success, refreshToken, accessToken},
    generic: {activeSessionType: SessionType.credentials, userId: user.id, userActivityTimestamp: Date.now()},
  };
  return [
    ['persist:session', serializeSlice({session, _persist: {version: 1, rehydrated: true}})],
    [`persist:${AsyncStorageKeys.PROFILE}`, serializeSlice({userProfile: toUserProfile(user)})],
    // Select a city, as most workers have. Otherwise, the app would reset the selection when it loads the profile, and
    // then reload some data. Tests wouldn't notice if the app failed to load that data in the first place.
    [`persist:${AsyncStorageKeys.ACTIVE_CITY}`, serializeSlice({selected: defaultCity.id})],
  ];
}
