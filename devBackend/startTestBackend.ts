import {defaultCity} from './cities';
import {type DevBackend, startDevBackend} from './startDevBackend';

const {lat, lng} = defaultCity.center;

/**
 * Runs a development backend for the tests of a file, and loads the data set `scenario` before each test. Call this
 * before the file's own `beforeEach`.
 */
export function startTestBackend(scenario = 'city') {
  let backend: DevBackend;
  beforeAll(async () => {
    backend = await startDevBackend();
  });
  beforeEach(() => backend.controls.reset({scenario}));
  afterAll(() => backend.close());

  return {
    get url() {
      return backend.url;
    },
    get controls() {
      return backend.controls;
    },
    /**
     * Sends an API request, and returns the parsed response. Without a username, the request has no access token. If
     * `path` has no query, the worker is in the center of the default city.
     */
    async callApi(username: string | undefined, path: string, body?: object) {
      const {users} = backend.controls.liveState;
      const user = Object.values(users).find(one => one.username === username);
      const query = path.includes('?') ? '' : `?gps_lat=${lat}&gps_lng=${lng}`;
      const response = await fetch(`${backend.url}/__virtual/didodovazaz${path}${query}`, {
        method: body ? 'POST' : 'GET',
        headers: user ? {authorization: `Bearer ${backend.controls.accessTokens.issue(user.id)}`} : {},
        body: body instanceof FormData ? body : JSON.stringify(body),
      });
      return response.json();
    },
  };
}
