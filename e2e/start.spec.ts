import {expect, test} from './fixtures';
import {login} from './login';

const appOpenedApiPath = '/charger/appOpened';

test('the first request reports the start of the app, without a token', async ({page, backend}) => {
  await page.goto('/');
  await expect.poll(() => backend.getRequests().length).toBeGreaterThan(0);
  const [first] = backend.getRequests();
  expect(first).toMatchObject({method: 'POST', path: appOpenedApiPath, body: {}});
  expect(first!.headers).not.toHaveProperty('authorization');
});

test('requests that fail when the app starts are retried within seconds', async ({page, backend, openAs}) => {
  backend.scriptResponse({path: appOpenedApiPath, drop: true});
  backend.scriptResponse({path: '/charger/profile', drop: true});
  await openAs('contractor');
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toBeVisible();
  await expect.poll(() => backend.getRequests('/charger/getVehiclesByCity').length, {timeout: 3000}).toBeGreaterThan(0);
  await expect.poll(() => backend.getRequests('/charger/getAccessToken').length).toBeGreaterThan(0);
  await expect.poll(() => backend.getRequests(appOpenedApiPath)).toHaveLength(2);
  await expect.poll(() => backend.getRequests('/charger/profile')).toHaveLength(2);
  await expect(page.getByTestId($tid.components.VehicleActionButton.scanButton)).toBeVisible();
});

test('the position of a worker is uploaded even if the start-up request always fails', async ({page, backend}) => {
  backend.scriptResponse({path: appOpenedApiPath, times: 100, drop: true});
  await page.goto('/');
  await login(page, 'mechanic');
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toBeVisible();
  await expect.poll(() => backend.getRequests('/charger/storeLocation').length).toBeGreaterThan(0);
  await page.context().setGeolocation({latitude: 54.7, longitude: 25.3});
  await expect
    .poll(() => JSON.stringify(backend.getRequests('/charger/storeLocation').at(-1)?.body), {timeout: 20_000})
    .toContain('54.7');
});

test('on a bad network the login screen is translated, and a spinner is shown until the app has loaded', async ({
  page,
}) => {
  let isBad = true;
  await page.route(/\/MainDrawerNavigator-/, route => (isBad ? route.abort() : route.continue()));
  await page.addInitScript(`localStorage.setItem('persist:languageLocale', '{"locale":"\\\\"de-DE\\\\""}')`);
  await page.goto('/');
  await expect(page.getByText('Passwort', {exact: true})).toBeVisible();
  await login(page, 'contractor');
  await expect(page.locator('[aria-busy] svg')).toBeVisible();
  await page.route(/\/maplibre-gl-csp-/, route => route.abort(), {times: 1});
  isBad = false;
  await expect(page.getByTestId($tid.screens.CollectionMapScreen.view)).toBeVisible();
  await expect(page.locator('.maplibregl-canvas')).toBeVisible();
});
