import {rm} from 'node:fs/promises';
import {tmpdir} from 'node:os';
import path from 'node:path';

import {chromiumArgs, findOrInstallChromium} from '../scripts/findOrInstallChromium';
import {expect, test} from './fixtures';
import {openWorkshop} from './openRepairCard';
import {pressBackButton} from './pressBackButton';
import {scanCode} from './scanCode';
import {swipe} from './swipe';
import {writeQrCodeVideo} from './writeQrCodeVideo';

const fakeCameraVideoPath = path.join(tmpdir(), `scanner-${process.pid}.y4m`);

test.use({
  permissions: ['camera', 'geolocation'],
  launchOptions: {
    executablePath: findOrInstallChromium(),
    args: [
      ...chromiumArgs,
      '--use-fake-device-for-media-stream',
      `--use-file-for-fake-video-capture=${fakeCameraVideoPath}`,
    ],
  },
});

test.beforeAll(() =>
  writeQrCodeVideo(fakeCameraVideoPath, [
    {text: 'sticks-out', size: 150, centerX: 180, centerY: 230},
    {text: 'https://example.com/vehicles/111-222', size: 150, centerX: 180, centerY: 320},
  ]),
);
test.afterAll(() => rm(fakeCameraVideoPath, {force: true}));

test('the camera only reads codes fully inside the frame, and reads the same code again after a while', async ({
  page,
}) => {
  await page.goto('/kit-gallery/scanner');
  const reports = page.getByTestId('gallery.scanner.report');
  await expect(reports).toHaveText(['uuid "111-222" scanned']);
  await expect(reports).toHaveText(['uuid "111-222" scanned', 'uuid "111-222" scanned']);
});

test('a worker can type short codes and frame VINs', async ({page}) => {
  await page.goto('/kit-gallery/scanner');
  const reports = page.getByTestId('gallery.scanner.report').filter({hasText: 'typed'});
  const {vehicleIdentifierInputButton: entry, swtichModeButton: kind} = $tid.components.QrScannerBase;

  const buttonBox = await page.getByTestId(entry).boundingBox();
  await page.getByTestId(entry).click();
  await expect(page.getByTestId(entry)).toBeFocused();
  expect(await page.getByTestId(entry).boundingBox(), 'the whole field reacts to touches').toEqual(buttonBox);
  const viewsThatCutOffField = await page.getByTestId(entry).evaluate(field => {
    const {top, bottom} = field.getBoundingClientRect();
    const views: string[] = [];
    for (let view = field.parentElement; view; view = view.parentElement) {
      const box = view.getBoundingClientRect();
      if (box.top > top || box.bottom < bottom) views.push(view.outerHTML.slice(0, 200));
    }
    return views;
  });
  expect(viewsThatCutOffField, 'on Android, a text field gets no touches outside its parent').toEqual([]);
  await page.getByTestId(entry).fill('a77 7.88');
  await expect(page.getByTestId(entry)).toHaveValue('777-88');
  await page.getByTestId(entry).press('End');
  await page.getByTestId(entry).press('8');
  await expect(reports).toHaveText(['uuid "777-888" typed']);
  await expect(page.getByTestId(entry)).toHaveText('UUID');

  await page.getByTestId(kind).click();
  await expect(page.getByTestId(entry)).toHaveText('Frame VIN');
  await page.getByTestId(entry).click();
  await page.getByTestId(entry).fill('  wx 12ab9 ');
  await expect(page.getByTestId(entry)).toHaveValue('WX 12AB9');
  await expect(reports).toHaveCount(1);
  await page.getByTestId(entry).press('Enter');
  await expect(reports).toHaveText(['frame_vin "WX 12AB9" typed', 'uuid "777-888" typed']);
  // The newest report comes first. It must be from the camera, which keeps scanning after the worker has typed a code.
  await expect(page.getByTestId('gallery.scanner.report').first()).toHaveText('uuid "111-222" scanned');
});

test.describe('without a camera', () => {
  test.use({permissions: ['geolocation']});

  test('the worker can leave a scanner during a slow lookup', async ({page, backend, openAs}) => {
    await openAs('mechanic');
    await openWorkshop(page);
    const openScanner = page.getByTestId($tid.screens.RepairStartScreen.repairVehicleSection);
    await openScanner.click();
    backend.scriptResponse({path: '/service/getVehicleState', delayMs: 30_000});
    await scanCode(page, '123-456');
    await expect.poll(() => backend.getRequests('/service/getVehicleState')).toHaveLength(1);
    await page.getByTestId($tid.components.AppBar.actionButtonContainer).filter({visible: true}).click();
    await expect(openScanner).toBeInViewport();
  });

  test("the number of scanned vehicles is above Android's navigation buttons", async ({page}) => {
    const bottom = 48;
    const browser = await page.context().newCDPSession(page);
    await browser.send('Emulation.setSafeAreaInsetsOverride', {insets: {bottom}});
    await page.goto('/kit-gallery/multiScan');
    await scanCode(page, '111-111');
    const counter = page.getByText('1 vehicle scanned');
    await expect.poll(async () => Math.round((await counter.boundingBox())!.y)).toBe(852 - bottom);
  });

  test('a sheet lists each scanned vehicle once', async ({page}) => {
    await page.goto('/kit-gallery/multiScan');
    await expect(page.getByTestId($tid.components.Camera.barCodeInput)).toBeVisible();
    await scanCode(page, '111-111');
    await expect(page.getByText('1 vehicle scanned')).toBeInViewport();
    await scanCode(page, '222-222');
    await expect(page.getByText('2 vehicles scanned')).toBeInViewport();

    const headerTop = async () => Math.round((await page.getByText('2 vehicles scanned').boundingBox())!.y);
    await expect.poll(headerTop).toBe(852);
    await swipe(page, [200, 850], [200, 300]);
    await expect.poll(headerTop).toBe(113);
    expect(await pressBackButton(page)).toBe(true);
    await expect.poll(headerTop).toBe(852);
    await swipe(page, [200, 850], [200, 300]);
    await expect.poll(headerTop).toBe(113);
    await page.getByText('222-222').click();
    await expect(page.getByText('1 vehicle scanned')).toBeInViewport();

    // The sheet collapses again. The scanner doesn't read codes until the sheet has stopped moving, so retry.
    await expect(async () => {
      await scanCode(page, '111-111');
      await expect(page.getByText('Vehicle already scanned (111-111)')).toBeVisible({timeout: 500});
    }).toPass();
    await expect(page.getByText('1 vehicle scanned')).toBeInViewport();
  });
});
