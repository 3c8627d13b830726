/*
 * Tests the side menu together with what depends on logging in and out: requests that are still
 * running, feature flags and the location prompt. The tests script the backend's replies or hold a
 * request in the browser, so that a logout or login happens at a known moment. They then check
 * both the page and the requests that the backend received.
 */
import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {expect, test} from './fixtures';
import {holdNextRequest} from './holdNextRequest';
import {login} from './login';
import {openMenu} from './openMenu';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const menuTestId = 'components.MenuView';

test('the menu shows the name of the worker and the items for their role, and lets them log out', async ({
  page,
  openAs,
}) => {
  await openAs('patrol');
  await openMenu(page);
  await expect(page.getByTestId(`${menuTestId}.chargerName`)).toHaveText('Tomas Verne');
  await expect(page.getByTestId(/^components\.MenuView\.items\./)).toContainText(['Settings', 'Log out']);
  await page.getByTestId(`${menuTestId}.items.settings`).click();
  // A closed menu may stay in the page outside the window, so the test checks the viewport and not
  // whether the element exists.
  await expect(page.getByTestId(`${menuTestId}.chargerName`)).not.toBeInViewport();
  await openMenu(page);
  await expect(page.getByTestId(`${menuTestId}.chargerName`)).toBeInViewport();
  // This point lies beside the open menu, and a click there must close it.
  await page.mouse.click(400, 450);
  await expect(page.getByTestId(`${menuTestId}.chargerName`)).not.toBeInViewport();
  await openMenu(page);
  await page.getByTestId(`${menuTestId}.items.logout`).click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible();
});

test('a worker who logs out during a request sees its error, and can then log out', async ({page, backend, openAs}) => {
  const path = '/vehicle/openBatteryCompartment';
  const held = holdNextRequest(page, path);
  const logOut = async () => {
    await openMenu(page);
    await page.getByTestId(`${menuTestId}.items.logout`).click();
  };
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, {vehicle_tasks: [{task_type: 'battery_swap'}]});
  backend.scriptResponse({path, reply: {code: 400, message: 'REJECTED'}});
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await page.getByTestId('components.VehicleActionButton.batterySwapButton').click();
  // The request has left the app but is held before the backend, so the logout below surely falls
  // into its running time.
  const request = await held;
  await logOut();
  await expect(page.getByText('Still being sent:')).toBeVisible();

  await request.continue();
  await expect(page.getByText('REJECTED')).toBeVisible();
  await page.getByText('Dismiss').click();
  await logOut();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible();
});

test('the feature flags of a logged-in worker are loaded after two rejected attempts', async ({
  page,
  backend,
  openAs,
}) => {
  const path = '/target/getRentalChargerAppParameters';
  const bugButton = page.locator('#bug-button-container');
  // Both sets of flags use the same path, and only the event key tells them apart.
  const withLogin = () => backend.getRequests(path).filter(({query}) => query.event_key === 'charger_flags_with_auth');
  backend.patchState({
    charger_flags_with_auth: {bugReporter: {is_bug_button_enabled: true, service_desk_token: 'desk-1'}},
  });
  await openAs('mechanic');
  await expect.poll(() => backend.getRequests().some(({query}) => query.gps_lat === '54.6872')).toBe(true);
  await openMenu(page);
  await page.getByTestId(`${menuTestId}.items.logout`).click();
  // After the logout, the app requests the flags again. Wait for the response. Otherwise, this request could use up
  // some of the errors that are meant for the login.
  await expect(bugButton).toHaveCount(0);
  // Forget the requests of the first login, so that the count below covers only the second one.
  backend.clearRequests();
  // The app fetches two sets of flags in parallel, so each attempt uses up two responses.
  backend.scriptResponse({path, times: 4, reply: {code: 1005, message: 'TOO_MANY_REQUESTS'}});
  await login(page, 'mechanic');
  await expect(bugButton).toBeVisible();
  // Two rejected attempts and a successful one. There can be more requests, because the app also resets the selected
  // city at each login.
  expect(withLogin().length).toBeGreaterThanOrEqual(3);
  // The rejected attempts must be retried without showing an error to the worker.
  await expect(page.getByTestId('components.Dialog.view')).toHaveCount(0);
});

test.describe('without location permission', () => {
  test.use({permissions: []});

  test('the app asks for access once per start and sends requests without a position', async ({page, backend}) => {
    // Open the app here to see the prompt before the login. login() then finds a loaded page and
    // does not open it again, which would count as another start.
    await page.goto('/');
    const dialog = page.getByTestId('components.Dialog.view');
    await expect(dialog).toContainText('Enable location access to visualize vehicles on the map');
    await page.getByTestId('components.Dialog.secondaryButton').click();
    await expect(dialog).toHaveCount(0);
    // Returning from the background is not a new start, so the prompt must stay away. The reload
    // at the end is one, and brings it back.
    await backgroundAndResumeApp(page);
    await expect(dialog).toHaveCount(0);
    await login(page, 'mechanic');
    // login() waits until the profile is saved, so this request has already been received. Without
    // a position, both coordinates are sent as 0.
    expect(backend.getRequests('/charger/profile')[0]!.query).toMatchObject({gps_lat: '0', gps_lng: '0'});
    await page.reload();
    await expect(dialog).toHaveCount(1);
  });
});
