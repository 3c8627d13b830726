import {expect, test} from './fixtures';
import {login} from './login';

const menu = 'components.MenuView';
const openMenu = 'components.AppBarButton.actionButtonContainer';

test('the menu names the worker, shows the rows of the role and leads out', async ({page}) => {
  await login(page, 'patrol');
  await page.getByTestId(openMenu).click();
  await expect(page.getByTestId(`${menu}.chargerName`)).toHaveText('Tomas Verne');
  await expect(page.getByTestId(/^components\.MenuView\.items\./)).toHaveText(['Settings', 'Log out']);
  await page.getByTestId(`${menu}.items.settings`).click();
  await expect(page.getByTestId(`${menu}.chargerName`)).not.toBeInViewport();
  await page.getByTestId(openMenu).click();
  await page.getByTestId(`${menu}.items.logout`).click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible();
});

test('the flags with login count after two refusals', async ({page, backend}) => {
  await login(page, 'mechanic');
  const path = '/target/getRentalChargerAppParameters';
  await expect.poll(() => backend.requests(path).length).toBeGreaterThanOrEqual(2);
  backend.clearRequests();
  // Both sets are asked for side by side, so each attempt takes two answers.
  backend.answers({path, times: 4, reply: {code: 1005, message: 'TOO_MANY_REQUESTS'}});
  await page.reload();
  await expect.poll(() => backend.requests(path).length).toBe(6);
  await expect(page.getByTestId('components.Dialog.view')).toHaveCount(0);
});

test.describe('without the right to the position', () => {
  test.use({permissions: []});

  test('the worker is told once in a run, and requests go without a position', async ({page, backend}) => {
    await login(page, 'mechanic');
    const dialog = page.getByTestId('components.Dialog.view');
    await expect(dialog).toContainText('Enable location access to visualize vehicles on the map');
    await page.getByTestId('components.Dialog.secondaryButton').click();
    await expect(dialog).toHaveCount(0);
    for (const visibility of ['hidden', 'visible']) {
      await page.evaluate(state => {
        Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
        document.dispatchEvent(new Event('visibilitychange'));
      }, visibility);
    }
    await expect(dialog).toHaveCount(0);
    expect(backend.requests('/charger/profile')[0]!.query).toMatchObject({gps_lat: '0', gps_lng: '0'});
    await page.reload();
    await expect(dialog).toHaveCount(1);
  });
});
