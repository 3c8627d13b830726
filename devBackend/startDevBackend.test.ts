import {startTestBackend} from './startTestBackend';

const backend = startTestBackend();

async function callControlEndpoint(method: string, name: string, body?: unknown) {
  const response = await fetch(`${backend.url}/__dev/${name}`, {method, body: body ? JSON.stringify(body) : undefined});
  return {status: response.status, body: await response.json()};
}

function sendRequest(path: string, body?: unknown, token?: string) {
  return fetch(`${backend.url}/__virtual/didodovazaz${path}`, {
    method: body ? 'POST' : 'GET',
    headers: token ? {authorization: `Bearer ${token}`} : {},
    body: body instanceof FormData ? body : JSON.stringify(body),
  });
}

const callApi = async (...args: Parameters<typeof sendRequest>) => (await sendRequest(...args)).json();

const logIn = async (username = 'mechanic') => {
  const {data} = await callApi('/charger/authenticate', {username, password: 'Password1'});
  return data.refresh_token as string;
};
const getAccessToken = async (refresh_token: string) =>
  (await callApi('/charger/getAccessToken', {refresh_token})).data.access_token;

describe('test controls', () => {
  test('reset merges the given state into the default data set, and a patch changes and removes records', async () => {
    await callControlEndpoint('POST', 'reset', {state: {users: {105: {first_name: 'Ada'}}}});
    await callControlEndpoint('PATCH', 'state', {app_version_state: 'disabled', users: {106: null}});
    const {body: state} = await callControlEndpoint('GET', 'state');
    expect(state.users[105]).toMatchObject({first_name: 'Ada', last_name: 'Moss'});
    expect(state.users).not.toHaveProperty('106');
    expect((await callApi('/charger/appOpened', {})).data).toEqual({app_version_state: 'disabled'});
  });

  test('sends scripted responses in order, then the real response', async () => {
    const path = '/charger/appOpened';
    await callControlEndpoint('POST', 'answers', {path, times: 2, status: 502, text: '{"x":1}'});
    await callControlEndpoint('POST', 'answers', {path, reply: {code: 900, message: 'HOLD_ON'}});
    await callControlEndpoint('POST', 'answers', {path, drop: true});
    await callControlEndpoint('POST', 'answers', {path, delayMs: 300});
    for (let time = 0; time < 2; time++) {
      const raw = await sendRequest(path, {});
      expect([raw.status, await raw.text()]).toEqual([502, '{"x":1}']);
    }
    expect(await callApi(path, {})).toEqual({code: 900, message: 'HOLD_ON'});
    await expect(sendRequest(path, {})).rejects.toThrow();
    const start = Date.now();
    expect((await callApi(path, {})).code).toBe(0);
    expect(Date.now() - start).toBeGreaterThanOrEqual(290);
  });

  test('logs requests in order, without CORS preflight requests', async () => {
    const form = new FormData();
    form.append('file', new Blob([new Uint8Array(70_000)], {type: 'image/jpeg'}), 'photo.jpg');
    form.append('note', 'left');
    await fetch(`${backend.url}/__virtual/didodovazaz/charger/profile`, {method: 'OPTIONS'});
    await sendRequest('/charger/profile?a=1&b=2&b=3');
    await sendRequest('/searchReport/uploadPhoto', form);
    const {body: log} = await callControlEndpoint('GET', 'requests');
    expect(log).toEqual([
      expect.objectContaining({method: 'GET', path: '/charger/profile', query: {a: '1', b: ['2', '3']}, body: null}),
      expect.objectContaining({
        path: '/searchReport/uploadPhoto',
        body: [
          {name: 'file', fileName: 'photo.jpg', type: 'image/jpeg', size: 70_000},
          {name: 'note', value: 'left'},
        ],
      }),
    ]);
    expect((await callControlEndpoint('GET', 'requests?path=/charger/profile')).body).toHaveLength(1);
    await callControlEndpoint('DELETE', 'requests');
    expect((await callControlEndpoint('GET', 'requests')).body).toEqual([]);
  });

  test.each([
    ['reset', {scenario: 'nowhere'}],
    ['answers', {path: '/a', drops: true}],
    ['tokens', {lifetimes: [8]}],
  ])('rejects invalid input for %s', async (name, body) => {
    expect((await callControlEndpoint('POST', name, body)).status).toBe(400);
  });
});

describe('accounts', () => {
  test('returns the profile without the password, and revokes the refresh token on logout', async () => {
    const refreshToken = await logIn();
    const token = await getAccessToken(refreshToken);
    const {data} = await callApi('/charger/profile', undefined, token);
    expect(data.profile).toMatchObject({id: 105, username: 'mechanic', roles: ['mechanic']});
    expect(data.profile).not.toHaveProperty('password');
    await callApi('/charger/logout', {refresh_token: refreshToken}, token);
    expect(await callApi('/charger/getAccessToken', {refresh_token: refreshToken})).toMatchObject({
      code: 210,
      message: 'REFRESH_TOKEN_INVALID',
    });
  });

  test.each([
    [{}, 'wrong', 'INVALID_CREDENTIALS'],
    [{status: 'not_active'}, 'Password1', 'CHARGER_NOT_ACTIVE'],
    [{status: 'blocked'}, 'Password1', 'OPERATION_USER_IS_BLOCKED'],
    [{status: 'temporarily_disabled'}, 'Password1', 'CHARGER_IS_TEMPORARILY_DISABLED'],
  ])('rejects the login of a worker with the data %o and the password %s', async (user, password, message) => {
    await callControlEndpoint('PATCH', 'state', {users: {105: user}});
    expect((await callApi('/charger/authenticate', {username: 'mechanic', password})).message).toBe(message);
  });

  test('rejects invalid access tokens, and includes the expiry time if the token has expired', async () => {
    await callControlEndpoint('POST', 'tokens', {lifetimesSeconds: [-1]});
    const expired = await getAccessToken(await logIn());
    const notAuthorized = {code: 503, message: 'NOT_AUTHORIZED'};
    expect(await callApi('/charger/profile')).toEqual(notAuthorized);
    expect(await callApi('/charger/profile', undefined, `${await getAccessToken(await logIn())}x`)).toEqual(
      notAuthorized,
    );
    expect(await callApi('/charger/profile', undefined, expired)).toEqual({
      ...notAuthorized,
      error_data: {expiredAt: expect.any(String)},
    });
  });

  test('lists the invalid properties of a request body', async () => {
    const reply = await callApi('/charger/authenticate', {username: 7, password: 'x'});
    expect(reply).toMatchObject({code: 702, validation_errors: [{property: 'username', error: expect.any(String)}]});
  });
});

test('an answered agreement is no longer pending for that worker, and answering it twice is not an error', async () => {
  await callControlEndpoint('POST', 'reset', {scenario: 'agreements'});
  const token = await getAccessToken(await logIn());
  const answer = {agreement_document_id: 1, state: 'closed'};
  expect((await callApi('/charger/saveAgreement', answer, token)).code).toBe(0);
  expect((await callApi('/charger/saveAgreement', answer, token)).code).toBe(0);
  const titles = async (user: string) =>
    (await callApi('/charger/profile', undefined, user)).data.profile.pending_agreement_documents.length;
  expect([await titles(token), await titles(await getAccessToken(await logIn('admin')))]).toEqual([1, 2]);
  const {body: state} = await callControlEndpoint('GET', 'state');
  expect(state.agreement_answers[1]).toMatchObject({charger_id: 105, ...answer});
});

describe('password reset', () => {
  const mails = jest.spyOn(console, 'log').mockImplementation(() => undefined);
  afterAll(() => mails.mockRestore());

  const requestToken = async () => {
    expect((await callApi('/charger/requestPasswordReset', {email: ' Greta.Moss@example.com'})).code).toBe(0);
    return /token=(\S+)/.exec(mails.mock.lastCall?.[0])![1]!;
  };
  const reset = async (password: string, token: string) =>
    (await callApi('/charger/resetPassword', {password, token})).message;

  test('the link in the email can change the password only once', async () => {
    const token = await requestToken();
    expect(await reset('Secret7', token)).toBe('CHARGER_PASSWORD_PASSWORD_TOO_SHORT');
    expect(await reset('secret777', token)).toBe('CHARGER_PASSWORD_TOO_WEAK');
    expect(await reset('Secret777', token)).toBeUndefined();
    expect(await reset('Secret888', token)).toBe('CHARGER_PASSWORD_RESET_REQUEST_IS_USED');
    expect((await callApi('/charger/authenticate', {username: 'mechanic', password: 'Secret777'})).code).toBe(0);
  });

  test('rejects expired and unknown links, and sends no email to unknown addresses', async () => {
    const token = await requestToken();
    await callControlEndpoint('PATCH', 'state', {
      password_reset_requests: {[token]: {expires_at: '2020-01-01T00:00:00Z'}},
    });
    expect(await reset('Secret777', token)).toBe('CHARGER_PASSWORD_RESET_REQUEST_IS_EXPIRED');
    expect(await reset('Secret777', 'x')).toBe('CHARGER_PASSWORD_RESET_REQUEST_NOT_FOUND');
    mails.mockClear();
    expect((await callApi('/charger/requestPasswordReset', {email: 'nobody@example.com'})).code).toBe(0);
    expect(mails).not.toHaveBeenCalled();
  });
});

test('returns NOT_BUILT for endpoints that the development backend does not support', async () => {
  expect(await callApi('/charger/no/such', {})).toMatchObject({code: 404, message: 'NOT_BUILT'});
});
