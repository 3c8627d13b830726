import {chromiumArgs, findChromium} from '../scripts/findChromium';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

test.use({
  permissions: ['geolocation', 'camera'],
  launchOptions: {executablePath: findChromium(), args: [...chromiumArgs, '--use-fake-device-for-media-stream']},
});

const {MenuView, QrScannerBase, Dialog} = $tid.components;

test('vehicles are checked in and out in a row', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  backend.patch({
    vehicles: {
      1: {uuid: '123-456', state: 'collected'},
      2: {uuid: '222-222', state: 'collected', iot_errors: [7]},
    },
  } as never);
  await openAs('contractor');
  const open = async (item: string, view: string) => {
    await openMenu(page);
    await page.getByTestId(item).click();
    await expect(page.getByTestId(view)).toBeVisible();
  };
  const scan = async (code: string) => {
    await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).click();
    await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).fill(code);
  };
  const expectToast = (text: string | RegExp) => expect(page.getByText(text)).toBeInViewport();
  const openCheckOut = () => open(MenuView.items.checkOut, $tid.screens.CheckOutScreen.view);
  const openCheckIn = () => open(MenuView.items.checkIn, $tid.screens.CheckInScreen.view);
  const bar = page.getByTestId($tid.components.AppBar.view);

  await openCheckOut();
  await expectAccessible(page);
  backend.answers({path: '/deploySession/checkOut', reply: {code: 500, message: 'DOWN'}});
  await scan('123456');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(bar).toContainText('0');
  backend.answers({
    path: '/deploySession/checkOut',
    reply: {code: 0, data: {vehicle_charge: 80, unlocked_for_sec: 61}},
  });
  await scan('123456');
  await expectToast(/Vehicle 123-456 \(battery charge: 80%\)\s+unlocked for 2 minutes\./);
  await expect(bar).toContainText('1');
  await scan('123456');
  await expectToast('The vehicle has been scanned and unlocked already.');
  await expect(bar).toContainText('1');
  expect(backend.requests('/deploySession/checkOut').map(({body}) => body)).toEqual(
    Array(2).fill({vehicle_uuid: '123-456', is_scanned: false}),
  );

  await openCheckIn();
  await expect(bar).toContainText('0');
  await scan('123456');
  await expectToast('Collection task completed (123-456)');
  await scan('123456');
  await expectToast('Collection task already closed (123-456)');
  await expect(bar).toContainText('1');
  await scan('222222');
  await expectToast(/^⚠️ Vehicle \(222-222\) is collected, but/);
  await expect(bar).toContainText('2');
  await scan('999999');
  await expect(page.getByTestId(Dialog.view)).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await openCheckOut();
  await expect(bar).toContainText('0');

  // Typed faster than the answers come, one of them twice.
  const sent = backend.requests('/deploySession/checkOut').length;
  backend.answers({path: '/deploySession/checkOut', delayMs: 2000});
  for (const code of ['123456', '222222', '123456']) await scan(code);
  await expect(bar).toContainText('2');
  await expectToast('The vehicle has been scanned and unlocked already.');
  const codes = backend
    .requests('/deploySession/checkOut')
    .map(({body}) => (body as {vehicle_uuid: string}).vehicle_uuid);
  expect(codes.slice(sent)).toEqual(['123-456', '222-222']);
});
