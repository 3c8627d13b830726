import {allEndpoints} from './allEndpoints';
import {DidodoVazazApiClient} from './DidodoVazazApiClient';

const createApi = (apiClientOptions?: {virtualPathsEnabled?: boolean}) => {
  const sendRequest = jest.fn(async (..._args: unknown[]): Promise<unknown> => ({refresh_token: 'r'}));
  return {api: new DidodoVazazApiClient({sendRequest}, apiClientOptions), sendRequest};
};

test('has a method for every operation, named after its path', () => {
  const {api} = createApi();
  const methods = Object.values(api).flatMap(client =>
    Object.keys(client ?? {}).filter(
      key => typeof (client as Record<string, unknown>)[key] === 'function' && key !== 'sendRequest',
    ),
  );
  expect(methods.sort()).toEqual(
    Object.values(allEndpoints)
      .map(({path}) => path.slice(1).replace(/\/(.)/g, (_, first: string) => first.toUpperCase()))
      .sort(),
  );
});

test('builds the request and returns the response', async () => {
  const {api, sendRequest} = createApi();
  const credentials = {username: 'u', password: 'p'};
  await expect(api.rentalOperationUserNoAuth.chargerAuthenticate({}, credentials, {timeout: 5})).resolves.toEqual({
    refresh_token: 'r',
  });
  expect(sendRequest).toHaveBeenCalledWith(
    {
      path: '/charger/authenticate',
      service_id: 'rental-operation-user',
      subdomain: 'didodovazaz',
      http_method: 'POST',
      meta: {auth: {enabled: false}, sharding: {enabled: false}, virtualPaths: {enabled: true}},
      query: {},
      body: credentials,
    },
    {timeout: 5},
  );
});

test('omits a missing payload, and uses the virtual path option', async () => {
  const {api, sendRequest} = createApi({virtualPathsEnabled: false});
  await api.rentalOrderCharger.chargerIsOnHoldFlowAvailable();
  const [request] = sendRequest.mock.calls[0] as [Record<string, unknown>];
  expect(request).toMatchObject({
    http_method: 'POST',
    meta: {auth: {enabled: true, strategy: 'JWT'}, virtualPaths: {enabled: false}},
  });
  expect(request).not.toHaveProperty('body');
});

test('rejects a wrong payload as a type error', () => {
  const {api} = createApi();
  // @ts-expect-error -- the password is missing
  void api.rentalOperationUserNoAuth.chargerAuthenticate({}, {username: 'u'});
  // @ts-expect-error -- no such member
  void api.rentalBluetoothSearch.chargerBluetoothSearchAttemptLog({vehicle_id: 1, proximity: 'very_close'});
  // @ts-expect-error -- the operation takes no payload
  void api.rentalOperationUser.chargerProfile({id: 1});
});
