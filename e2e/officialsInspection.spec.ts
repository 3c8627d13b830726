import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {scanCode} from './scanCode';
import {typeVehicleCode} from './typeVehicleCode';

const {AppBar, AppBarButton, Dialog, QrScannerBase} = $tid.components;
const {CheckInScreen, OfficialsInspectionScreen} = $tid.screens;

const FRAME_VIN = 'LUMFRAME000777888';

test('a city official finds vehicles by code and by frame number, and unlocks and locks them', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({
    vehicles: {
      11: {vehicle_id: 11, uuid: '123-456', state: 'operational'},
      12: {vehicle_id: 12, uuid: '777-888', state: 'operational', frame_vin: FRAME_VIN},
    },
  });
  await openAs('city_official');
  await expect(page.getByTestId(CheckInScreen.view)).toBeVisible();
  // City officials can't open the news, so a badge for unread news would never go away.
  await expect(page.getByTestId(AppBar.view)).not.toContainText(/\d/);
  const input = page.getByTestId(QrScannerBase.vehicleIdentifierInputButton);
  const heading = page.getByTestId(AppBarButton.title).filter({visible: true});
  const toggle = page.getByTestId(OfficialsInspectionScreen.buttonLock);

  await typeVehicleCode(page, '999999');
  await expect(page.getByTestId(Dialog.message)).toHaveText('Requested vehicle does not exist');
  await page.getByTestId(Dialog.secondaryButton).click();

  backend.scriptResponse({path: '/vehicle/getDetailsByIdentifier', delayMs: 5000});
  await scanCode(page, '123-456');
  // The camera keeps reading codes, which must not cancel the pending request.
  await scanCode(page, '999-999');
  await expect(heading).toHaveText('123-456');
  await expect(toggle).toContainText('Unlock');
  await expectAccessible(page);
  // The app must show the new lock state even if it can't reload the vehicle's details.
  backend.scriptResponse({path: '/vehicle/getDetailsByIdentifier', drop: true});
  await toggle.click();
  await expect(page.getByText('Vehicle is unlocked')).toBeVisible();
  await expect(toggle).toContainText('Lock');
  const bar = (await page.getByTestId(AppBarButton.view).filter({visible: true}).boundingBox())!;
  const banner = (await page.getByTestId($tid.components.TopOverlayNotification.view).boundingBox())!;
  expect(bar.y).toBeGreaterThanOrEqual(banner.y + banner.height);
  await toggle.click();
  await expect(toggle).toContainText('Unlock');
  await expectRequestBodies(backend, '/vehicle/lockAfterTest', [{vehicle_uuid: '123-456'}]);

  await page.goBack();
  await page.getByTestId(QrScannerBase.swtichModeButton).click();
  await input.click();
  await input.fill(FRAME_VIN);
  await input.press('Enter');
  await expect(heading).toHaveText('777-888');
  await toggle.click();
  await expect(page.getByText('Vehicle is unlocked')).toBeVisible();
  await expectRequestBodies(backend, '/vehicle/unlockForTest', [{vehicle_uuid: '123-456'}, {vehicle_uuid: '777-888'}]);
});
