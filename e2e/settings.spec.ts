import type {Page} from '@playwright/test';

import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {expect, test} from './fixtures';
import {openSettings} from './openSettings';
import {setStoredTheme} from './setStoredTheme';

const ids = $tid.screens.SettingsScreen;
const getOptionTestId = (value: string | number) => `${$tid.components.RadioGroup.rowItem}.${value}`;

const pressAppBarButton = (page: Page) =>
  page.getByTestId($tid.components.AppBarButton.actionButtonContainer).last().click();

test('the selected city is sent with every request, and data that depends on it is reloaded', async ({
  page,
  backend,
  openAs,
}) => {
  const cities = [
    {id: 3, name: 'arvika'},
    {id: 7, name: 'Tallinn'},
    {id: 12, name: 'Riga'},
  ];
  backend.patchState({users: {105: {cities}}});
  await openAs('mechanic');
  await openSettings(page);
  const row = page.getByTestId(ids.activeCitySelector);
  await expect(row).toContainText('By my location');
  await row.click();
  const options = page.getByTestId(new RegExp(`^${$tid.components.RadioGroup.rowItem}`));
  await expect(options).toHaveText(['By my location', 'Riga', 'Tallinn', 'arvika']);
  await expect(page.getByTestId(getOptionTestId(0))).toBeChecked();

  const reloaded = [
    '/charger/cityArea/getList/v2',
    '/charger/search/configuration',
    '/target/getRentalChargerAppParameters',
  ];
  await page.waitForLoadState('networkidle');
  backend.clearRequests();
  await page.getByTestId(getOptionTestId(12)).click();
  for (const path of reloaded) {
    await expect
      .poll(() => backend.getRequests(path).map(({query}) => query.city_id), {message: path, timeout: 2000})
      .toContain('12');
  }
  await expect(page.getByTestId(getOptionTestId(12))).toBeChecked();
  await page.waitForLoadState('networkidle');
  backend.clearRequests();
  await page.getByTestId(getOptionTestId(12)).click();
  await pressAppBarButton(page);
  await expect(row).toContainText('Riga');
  expect(reloaded.flatMap(path => backend.getRequests(path))).toEqual([]);
});

for (const [stored, name, chosen] of [
  ['"waze"', 'Waze', 'waze'],
  ['not json', 'Google Maps', 'google-maps'],
  ['"apple-maps"', 'Maps', undefined],
] as const) {
  test(`the stored navigation app ${stored} is shown as ${name}`, async ({page, openAs}) => {
    await page.addInitScript(value => localStorage.setItem('external_maps_app', value), stored);
    await openAs('mechanic');
    await openSettings(page);
    const row = page.getByTestId(ids.navigationAppSelector);
    await expect(row).toContainText(`Navigation app${name}`);
    await row.click();
    for (const app of ['google-maps', 'waze']) {
      await expect(page.getByTestId(getOptionTestId(app))).toBeChecked({checked: app === chosen});
    }
  });
}

test.describe('on a device in dark mode', () => {
  test.use({colorScheme: 'dark'});

  test('the app uses the light theme until the worker selects another one and restarts', async ({page, openAs}) => {
    await openAs('mechanic');
    await openSettings(page);
    const theme = (mode: string) => page.getByTestId(`screens.SettingsScreen.theme.${mode}`);
    const frame = page.getByTestId($tid.components.AppScreen.view);
    await expect(theme('light')).toBeChecked();
    await theme('dark').click();
    await page.getByText('Not now').click();
    await expect(theme('light')).toBeChecked();
    await expect(frame).toHaveCSS('background-color', 'rgb(255, 255, 255)');

    await theme('dark').click();
    await page.getByText('Restart now').click();
    await openSettings(page);
    await expect(frame).not.toHaveCSS('background-color', 'rgb(255, 255, 255)');
    await expect(theme('dark')).toBeChecked();
    await page.reload();
    await openSettings(page);
    await expect(theme('dark')).toBeChecked();
    await expect(frame).not.toHaveCSS('background-color', 'rgb(255, 255, 255)');
  });
});

test('the app follows the theme of the phone only on top-level screens, so that no input is lost', async ({
  page,
  context,
  openAs,
}) => {
  await setStoredTheme(context, 'system');
  await openAs('mechanic');
  await openSettings(page);
  let loads = 0;
  page.on('load', () => (loads += 1));
  await page.getByTestId(ids.languageSelector).click();
  await expect(page.getByTestId(getOptionTestId('de-DE'))).toBeVisible();
  await page.emulateMedia({colorScheme: 'dark'});
  await backgroundAndResumeApp(page);
  await pressAppBarButton(page);
  await expect(page.getByTestId(getOptionTestId('de-DE'))).toHaveCount(0);
  expect(loads).toBe(0);
  await backgroundAndResumeApp(page);
  await expect.poll(() => loads).toBe(1);
  await openSettings(page);
  await expect(page.getByTestId($tid.components.AppScreen.view)).not.toHaveCSS(
    'background-color',
    'rgb(255, 255, 255)',
  );
});

test('the selected language is checked and applied immediately', async ({page, openAs}) => {
  await openAs('mechanic');
  await openSettings(page);
  await page.getByTestId(ids.languageSelector).click();
  await page.getByTestId(getOptionTestId('de-DE')).click();
  await expect(page.getByTestId(getOptionTestId('de-DE'))).toBeChecked();
  await pressAppBarButton(page);
  await expect(page.getByTestId(ids.languageSelector)).toContainText('Deutsch');
});

test('the license list contains the libraries of this build', async ({page, openAs}) => {
  await openAs('mechanic');
  await openSettings(page);
  await page.getByText('Open source licenses').click();
  const react = page.getByText('react', {exact: true});
  await expect(page.getByText(/^License: /).first()).toBeVisible();
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(react).toBeVisible({timeout: 100});
  }).toPass();
});

test('the position is only uploaded for a logged-in worker who has agreed to it', async ({page, backend, openAs}) => {
  const uploads = () => backend.getRequests('/charger/storeLocation');
  await page.goto('/');
  await page.waitForTimeout(2000);
  expect(uploads()).toEqual([]);

  await openAs('mechanic');
  await expect.poll(() => uploads().length).toBeGreaterThan(0);
  expect(uploads()[0]!.body).toMatchObject({gps_lat: 54.6872, gps_lng: 25.2797});
  await page.context().setGeolocation({latitude: 54.69, longitude: 25.28});
  await expect.poll(() => uploads().at(-1)!.body).toMatchObject({gps_lat: 54.69});
  await expect.poll(() => backend.getState().charger_locations[105]).toMatchObject({lat: 54.69, lng: 25.28});
});
