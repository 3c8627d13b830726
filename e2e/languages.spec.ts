/*
 * Checks which language the app shows, both after a choice in the settings and with a locale that
 * was stored before the start. The first test follows the choice through a reload up to the
 * request that reports it to the backend. The others reject a login and compare the dialog with
 * the expected title and text.
 */
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';

const loginTestIds = $tid.screens.LoginScreen;
/**
 * The stored value is JSON whose `locale` field is JSON again, such as {"locale":"\"es-ES\""}. The
 * outermost `stringify` turns it into a string literal for the script.
 */
const createSetStoredLocaleScript = (locale: string) =>
  `localStorage.setItem('persist:languageLocale', ${JSON.stringify(JSON.stringify({locale: JSON.stringify(locale)}))})`;

test('the app uses the selected language immediately and after a reload', async ({page, backend, openAs}) => {
  await openAs('contractor');
  await openSettings(page);
  await page.getByTestId($tid.screens.SettingsScreen.languageSelector).click();
  await page.getByTestId(`${$tid.components.RadioGroup.rowItem}.es-ES`).click();
  await expect(page.getByText('Idioma', {exact: true}).last()).toBeVisible();
  backend.clearRequests();
  await page.goto('/');
  await openMenu(page);
  await expect(page.getByTestId($tid.components.MenuView.items.collection)).toContainText('Recogida');
  await expect.poll(() => backend.getRequests('/charger/appOpened')[0]?.query.language).toBe('es-ES');
});

// Texts without a translation appear in English, and unknown messages appear unchanged.
// "constructor" is a name that every plain object inherits, so a careless lookup would find a
// function instead of a text.
for (const [locale, message, title, text] of [
  [
    'es-ES',
    'VEHICLE_WAS_COLLECTED_NOT_BY_CHARGER',
    'Algo ha salido mal',
    'Un administrador ya ha recogido este vehículo, prueba con otro',
  ],
  ['de-DE', 'INVALID_CREDENTIALS', 'Etwas ist schiefgelaufen', 'Wrong username or password'],
  ['en-US', 'titles', 'Something went wrong', 'titles'],
  ['en-US', 'constructor', 'Something went wrong', 'constructor'],
  ['it-IT', 'VEHICLE_NOT_FOUND', 'Vehicle not found', 'Requested vehicle does not exist'],
] as const) {
  test(`a login rejected with ${message} shows the right error for the locale ${locale}`, async ({page, backend}) => {
    // Init scripts run before those of the page, so the app finds the locale on its first start.
    await page.addInitScript(createSetStoredLocaleScript(locale));
    backend.scriptResponse({path: '/charger/authenticate', times: 9, reply: {code: 1, message}});
    await page.goto('/');
    await page.getByTestId(loginTestIds.usernameInput).fill('contractor');
    await page.getByTestId(loginTestIds.passwordInput).fill('Password1');
    await page.getByTestId(loginTestIds.loginButton.enabled).click();
    await expect(page.getByTestId($tid.components.Dialog.title)).toHaveText(title);
    await expect(page.getByText(text, {exact: true})).toBeVisible();
  });
}
