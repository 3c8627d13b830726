import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {pressBackButton} from './pressBackButton';

test.use(fakeCameraOptions);

const {photoInput} = $tid.screens.SearchReportScreen;
const {shutterButton} = $tid.components.Camera;

test('an uploaded photo can be downloaded unchanged from the URL in the response', async ({page, backend, openAs}) => {
  await openAs(ChargerType.MECHANIC);
  await page.goto('/kit-gallery/photos');
  const input = page.getByTestId(photoInput).first();
  await expect(input).toContainText('Add photo');
  await input.click();
  await page.getByTestId(shutterButton).click();
  await expect(page.getByTestId(shutterButton)).toHaveCount(0);
  await expect(input).toContainText('Replace photo');

  await page.getByTestId('gallery.photos.upload').click();
  const url = await page.getByTestId('gallery.photos.storedUrl').innerText();
  const [part] = backend.getRequests('/searchReport/uploadPhoto')[0]!.body as {name: string; size: number}[];
  expect(part).toMatchObject({
    name: 'file',
    type: 'image/jpeg',
    fileName: expect.stringMatching(/^[0-9a-f-]{36}\.jpg$/),
  });
  const stored = await page.request.get(url);
  expect((await stored.body()).length).toBe(part!.size);
  const taken = await page.locator('img[src^="data:image/jpeg"]').first().getAttribute('src');
  expect((await stored.body()).toString('base64')).toBe(taken!.split(',')[1]);
});

test('a worker can add photos up to the limit, and leaving the camera changes nothing', async ({page}) => {
  await page.goto('/kit-gallery/photos');
  const input = page.getByTestId(photoInput).nth(1);
  await expect(input).toContainText('Add photo(up to 2)');
  for (let count = 1; count <= 2; count++) {
    await input.click();
    await page.getByTestId(shutterButton).click();
    await expect(page.locator('img[src^="data:"]')).toHaveCount(count);
  }
  await expect(input).toBeDisabled();
  await page.getByTestId(photoInput).first().dblclick();
  await expect(page.getByTestId(shutterButton)).toBeEnabled();
  const isHandled = await pressBackButton(page);
  expect(isHandled).toBe(true);
  await expect(page.getByTestId(shutterButton)).toHaveCount(0);
  await expect(page.getByTestId($tid.components.Dialog.view)).toHaveCount(0);
  await expect(page.locator('img[src^="data:"]')).toHaveCount(2);
});

test.describe('without camera permission', () => {
  test.use({permissions: ['geolocation']});
  test('the camera does not open, and a dialog explains why', async ({page}) => {
    await page.goto('/kit-gallery/photos');
    await page.getByTestId(photoInput).first().click();
    await expect(page.getByTestId($tid.components.Dialog.title)).toHaveText('Unable to launch camera');
    await expect(page.getByTestId(shutterButton)).toHaveCount(0);
    await page.getByText('Dismiss').click();
    await expect(page.getByTestId($tid.components.Dialog.view)).toHaveCount(0);
  });
});
