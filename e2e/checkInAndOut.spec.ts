import {chooseTheme} from './chooseTheme';
import {expectAccessible} from './expectAccessible';
import {expectSent} from './expectSent';
import {fakeCamera} from './fakeCamera';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {seeVehicle} from './seeVehicle';
import {typeCode} from './typeCode';
import {wakeApp} from './wakeApp';

test.use(fakeCamera);

const {MenuView, Dialog} = $tid.components;

test('vehicles are checked in and out in a row', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  backend.patch({
    vehicles: {
      1: {uuid: '123-456', state: 'collected'},
      2: {uuid: '222-222', state: 'collected', iot_errors: [7]},
    },
  });
  await openAs('contractor');
  const open = async (item: string, view: string) => {
    await openMenu(page);
    await page.getByTestId(item).click();
    await expect(page.getByTestId(view)).toBeVisible();
  };
  const expectToast = (text: string | RegExp) => expect(page.getByText(text)).toBeInViewport();
  const openCheckOut = () => open(MenuView.items.checkOut, $tid.screens.CheckOutScreen.view);
  const openCheckIn = () => open(MenuView.items.checkIn, $tid.screens.CheckInScreen.view);
  const bar = page.getByTestId($tid.components.AppBar.view);

  await openCheckOut();
  await expectAccessible(page);
  backend.answers({path: '/deploySession/checkOut', reply: {code: 500, message: 'DOWN'}});
  await typeCode(page, '123456');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(bar).toContainText('0');
  backend.answers({
    path: '/deploySession/checkOut',
    reply: {code: 0, data: {vehicle_charge: 80, unlocked_for_sec: 61}},
  });
  await typeCode(page, '123456');
  await expectToast(/Vehicle 123-456 \(battery charge: 80%\)\s+unlocked for 2 minutes\./);
  await expect(bar).toContainText('1');
  await typeCode(page, '123456');
  await expectToast('The vehicle has been scanned and unlocked already.');
  await expect(bar).toContainText('1');
  await expectSent(backend, '/deploySession/checkOut', Array(2).fill({vehicle_uuid: '123-456', is_scanned: false}));

  await openCheckIn();
  await expect(bar).toContainText('0');
  await typeCode(page, '123456');
  await expectToast('Collection task completed (123-456)');
  await typeCode(page, '123456');
  await expectToast('Collection task already closed (123-456)');
  await expect(bar).toContainText('1');
  await typeCode(page, '222222');
  await expectToast(/^⚠️ Vehicle \(222-222\) is collected, but/);
  await expect(bar).toContainText('2');
  await typeCode(page, '999999');
  await expect(page.getByTestId(Dialog.title)).toHaveText('Vehicle not found (999-999)');
  await page.getByTestId(Dialog.secondaryButton).click();
  await openCheckOut();
  await expect(bar).toContainText('0');

  // Typed faster than the answers come, one of them twice.
  backend.clearRequests();
  backend.answers({path: '/deploySession/checkOut', delayMs: 2000});
  for (const code of ['123456', '222222', '123456']) await typeCode(page, code);
  await expect(bar).toContainText('2');
  await expectToast('The vehicle has been scanned and unlocked already.');
  await expectSent(
    backend,
    '/deploySession/checkOut',
    ['123-456', '222-222'].map(vehicle_uuid => ({vehicle_uuid, is_scanned: false})),
  );
});

for (const [item, title, path] of [
  ['checkIn', 'Check in', '/checkIn/scan'],
  ['checkOut', 'Check out', '/deploySession/checkOut'],
] as const) {
  test(`${item}: codes that still wait when the screen is left go out, and a refusal is told by name`, async ({
    page,
    backend,
    openAs,
  }) => {
    backend.reset({scenario: 'vehicles-0'});
    const codes = ['123-456', '222-222', '333-333'];
    backend.patch({vehicles: Object.fromEntries(codes.map((uuid, id) => [id + 1, {uuid, state: 'collected'}]))});
    await openAs('contractor');
    const open = async (feature: 'checkIn' | 'checkOut' | 'collection') => {
      await openMenu(page);
      await page.getByTestId(MenuView.items[feature]).click();
    };
    await open(item);
    backend.answers({path, delayMs: 8000});
    backend.answers({path, reply: {code: 400, message: 'REFUSED'}});
    for (const code of codes) await typeCode(page, code.replace('-', ''));
    expect(backend.requests(path)).toHaveLength(1);
    await open('collection');
    await expect(page.getByTestId(Dialog.title)).toHaveText(`${title} (222-222)`);
    expect(backend.requests(path)).toHaveLength(3);
    await page.getByTestId(Dialog.secondaryButton).click();
    await open(item);
    await expect(page.getByTestId($tid.components.AppBar.view).filter({visible: true})).toContainText('0');
    await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
    expect(backend.requests(path)).toHaveLength(3);
  });
}

test('nightfall wipes away no number of scanned vehicles', async ({page, context, backend, openAs}) => {
  seeVehicle(backend, {state: 'collected'});
  await chooseTheme(context, 'system');
  await openAs('contractor');
  const open = async (item: string) => {
    await openMenu(page);
    await page.getByTestId(item).click();
  };
  await open(MenuView.items.checkIn);
  await typeCode(page, '123456');
  const bar = page.getByTestId($tid.components.AppBar.view);
  await expect(bar).toContainText('1');

  let loads = 0;
  page.on('load', () => (loads += 1));
  await page.emulateMedia({colorScheme: 'dark'});
  await wakeApp(page);
  await open(MenuView.items.checkOut);
  await expect(bar).toContainText('0');
  expect(loads).toBe(0);
  await wakeApp(page);
  await expect.poll(() => loads).toBe(1);
});
