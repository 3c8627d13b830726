import {expect, test} from './fixtures';
import {login} from './login';
import {scanCode} from './scanCode';
import {upsertTestVehicle} from './upsertTestVehicle';
import {waitForWorkerOnMap} from './waitForWorkerOnMap';

test.use({permissions: [], viewport: {width: 1280, height: 900}});

test('the phone page shows vehicles without asking for the location, and lists the code of one to collect', async ({
  page,
  backend,
}) => {
  upsertTestVehicle(backend);
  await page.goto('/__phone/');
  const phone = page.frames()[1]!;
  await login(phone, 'contractor');

  const {x, y, width, height} = (await page.getByTitle('Phone').boundingBox())!;
  const [centerX, centerY] = [x + width / 2, y + height / 2];
  await waitForWorkerOnMap(page, [centerX, centerY]);
  const cardTitle = phone.getByTestId($tid.components.VehicleDetailsView.uuidTitle);
  await expect(async () => {
    await page.mouse.click(centerX, centerY - 100);
    await expect(cardTitle).toHaveText('V1', {timeout: 1000});
  }).toPass();

  await phone.getByTestId($tid.components.VehicleActionButton.scanButton).click();
  const [firstCode] = /\d{3}-\d{3}/.exec(await page.getByRole('main').innerText())!;
  await scanCode(phone, firstCode);
  await expect(cardTitle).toHaveText('S1255');
  await expect(phone.getByTestId($tid.components.VehicleActionButton.collectButton)).toBeVisible();
});

test('photos can be taken on the phone page without a camera', async ({page}) => {
  await page.goto('/__phone/');
  const phone = page.frames()[1]!;
  await phone.goto('/kit-gallery/photos');
  const photo = phone.getByTestId($tid.screens.SearchReportScreen.photoInput).first();
  await photo.click();
  await phone.getByTestId($tid.components.Camera.shutterButton).click();
  await expect(photo).toContainText('Replace photo');
});
