import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {LoginScreen} = $tid.screens;

test('feature flags are loaded even if the first position is found late', async ({startPhone, backend}) => {
  backend.patchState({charger_flags_with_auth: {areasStatistics: {enabled: true}}});
  // Start with a selected city. Without one, the app resets the selection after the profile response, which also loads
  // the feature flags. That would hide a request at startup that waits for a position.
  const storage = {asyncStorage: new Map([['persist:activeCity', '{"selected":"1"}']])};
  const phone = startPhone({role: 'admin', storage, firstPositionAfterMs: 2000});
  await openMenu(phone);
  await phone.waitForView($tid.components.MenuView.items.areasStatistics);
});

test('the app keeps running after an uncaught error', async ({startPhone}) => {
  const phone = startPhone();
  await phone.waitForView(LoginScreen.usernameInput);
  phone.device.timers.set(() => {
    throw new Error('A fault in a timer');
  }, 0);
  const errors = await phone.waitFor(() => phone.errors.length > 0 && phone.errors.splice(0), 'the error');
  expect(errors).toEqual([expect.stringContaining('A fault in a timer')]);
  await phone.type(LoginScreen.usernameInput, 'mechanic');
  await phone.type(LoginScreen.passwordInput, 'Password1');
  await phone.press(LoginScreen.loginButton.enabled);
  await openMenu(phone);
});

test('a request timeout is reported as a server problem, not as a network problem', async ({startPhone}) => {
  // The phone's HTTP client times out before the app's own timeout, so simulate the error from the HTTP client.
  const sendRequest = (_method: string, _url: string, id: number): void =>
    phone.device.emit('didCompleteNetworkResponse', [id, 'timeout', true]);
  const phone = startPhone({overrides: {Networking: {sendRequest}}});
  await phone.type(LoginScreen.usernameInput, 'mechanic');
  await phone.type(LoginScreen.passwordInput, 'Password1');
  await phone.press(LoginScreen.loginButton.enabled);
  await phone.waitForView('Cannot connect to server. Please try again later');
});

test('reopening the app in the same process shows the navigation in progress', async ({startPhone, backend}) => {
  backend.reset({scenario: 'all-features'});
  const {id} = Object.values(backend.liveState.users).find(({username}) => username === 'contractor')!;
  const navigation = {id: 1, user_id: id, tasks_to_complete: 3, revealed_vehicle_ids: [], is_ended: false};
  backend.patchState({navigations: {1: navigation}});
  const countRequests = () => backend.getRequests('/charger/navigation/configuration').length;
  const phone = startPhone({role: 'contractor'});
  await phone.waitForView('End navigation');
  expect(countRequests()).toBe(1);
  phone.reopen();
  await phone.waitUntilHidden('End navigation');
  await phone.waitForView('End navigation');
  expect(countRequests()).toBe(2);
});
