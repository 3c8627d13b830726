import type {DevControls} from '../devBackend/DevControls';
import {seededCities} from '../devBackend/features/cities';
import {toUserProfile} from '../devBackend/features/users';
import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {SessionRequestState} from '../src/session/SessionRequestState';
import {SessionType} from '../src/session/SessionType';
import {AsyncStorageKeys} from '../src/utils/asyncStorage/AsyncStorageKeys';

/** The app stores a slice as JSON whose values are JSON in turn. */
const toStoredSlice = (fields: object) =>
  JSON.stringify(Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, JSON.stringify(value)])));

/** What the app's storage holds when the city's worker of that role has logged in before. */
export function makeStoredLogin(backend: DevControls, role: ChargerType): [key: string, value: string][] {
  const user = Object.values(backend.liveState.users).find(({username}) => username === role);
  if (!user) throw new Error(`Nobody can log in as "${role}"; the roles are ${Object.values(ChargerType).join(', ')}`);
  const refreshToken = `stored-login-of-${role}`;
  backend.patchState({refresh_tokens: {[refreshToken]: {charger_id: user.id}}});
  const accessToken = backend.accessTokens.issue(user.id);
  const session = {
    // Tokens in plain text, as an old install left them; the app encrypts them at once.
    credentials: {authRequestState: SessionRequestState.success, refreshToken, accessToken},
    generic: {activeSessionType: SessionType.credentials, userId: user.id, userActivityTimestamp: Date.now()},
  };
  return [
    ['persist:session', toStoredSlice({session, _persist: {version: 1, rehydrated: true}})],
    [`persist:${AsyncStorageKeys.PROFILE}`, toStoredSlice({userProfile: toUserProfile(user)})],
    // Most workers have chosen a city, and nothing that waits for a choice helps them.
    [`persist:${AsyncStorageKeys.ACTIVE_CITY}`, toStoredSlice({selected: seededCities[0]!.id})],
  ];
}
