/*
 * Checks which layer the back button closes when an error and something else are open together.
 * `covers` lists what can open over an error, and the loop turns each entry into a test: send a
 * request that will be refused, open the cover, wait for the error behind it, then press back
 * twice. The last two tests handle an error in front of a modal and an error behind the menu.
 */
import type {Locator, Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openRepairCard} from './openRepairCard';
import {pressBackButton} from './pressBackButton';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

test.use(fakeCameraOptions);

const {Camera, Dialog} = $tid.components;

/**
 * The three seconds leave time to open a cover or a modal before the error arrives. The tests
 * depend on this order.
 */
const delayRejection = (backend: DevControls, path: string) =>
  backend.scriptResponse({
    path,
    delayMs: 3000,
    reply: {code: 400, message: 'NO', error_data: {title: 'Refused', text: 'Not now'}},
  });

/**
 * Returns right after the click, while the refusal is still pending, so the caller can open
 * something in the meantime.
 */
async function ringOnRepairCard(page: Page, backend: DevControls): Promise<void> {
  await openRepairCard(page);
  delayRejection(backend, '/vehicle/ring');
  await page.getByText('Ring', {exact: true}).filter({visible: true}).click();
}

interface Cover {
  name: string;
  /** Sends a request that will be rejected after the cover has opened. */
  sendRequest(page: Page, backend: DevControls): Promise<void>;
  open(page: Page): Promise<void>;
  /**
   * Has to match one element while the cover is open and none once it is closed.
   */
  find(page: Page): Locator;
}

const covers: Cover[] = [
  {
    name: 'the photo camera',
    // Takes a photo first, because an upload needs one. `open` then starts the camera again
    // through "Replace photo", so the shutter button identifies the cover.
    async sendRequest(page, backend) {
      await page.goto('/kit-gallery/photos');
      await page.getByText('Add photo').first().click();
      await page.getByTestId(Camera.shutterButton).click();
      delayRejection(backend, '/searchReport/uploadPhoto');
      await page.getByTestId('gallery.photos.upload').click();
    },
    open: page => page.getByText('Replace photo').click(),
    find: page => page.getByTestId(Camera.shutterButton),
  },
  {
    name: 'the spare part scanner',
    sendRequest: ringOnRepairCard,
    open: page => page.getByLabel('Scan a used part').click(),
    find: page => page.getByTestId(Camera.barCodeInput).filter({visible: true}),
  },
  {
    name: '"Network connection is unavailable"',
    sendRequest: ringOnRepairCard,
    open: page =>
      page.evaluate(() => {
        // An own property on `navigator` hides the browser's getter. It must be set before the
        // event, so that a listener that reads `onLine` gets `false`.
        Object.defineProperty(navigator, 'onLine', {value: false});
        (navigator as unknown as {connection: EventTarget}).connection.dispatchEvent(new Event('change'));
      }),
    find: page => page.getByText('Network connection is unavailable'),
  },
  {
    name: 'the error of the bug button',
    sendRequest: ringOnRepairCard,
    async open(page) {
      await page.evaluate(() => {
        // Makes the screenshot fail inside the page, which brings up the error that serves as the
        // cover.
        HTMLCanvasElement.prototype.toDataURL = () => {
          throw new Error('Out of memory');
        };
      });
      await page.locator('#bug-button-container').click();
    },
    find: page => page.getByText('Cannot make a screenshot'),
  },
];

for (const {name, sendRequest, open, find} of covers) {
  test(`the back button closes ${name}, and then the error behind it`, async ({page, backend, openAs}) => {
    backend.patchState({charger_flags_with_auth: {bugReporter: {is_bug_button_enabled: true}}});
    upsertTestVehicle(backend, {state: 'being_serviced'});
    await openAs('mechanic');
    await sendRequest(page, backend);
    await open(page);
    await expect(find(page)).toBeVisible();
    const error = page.getByTestId(Dialog.title).filter({hasText: 'Refused'});
    // Waits for the error to exist without asking for visibility, since the cover is in front.
    // Pressing back earlier would test the cover alone.
    await expect(error).toHaveCount(1);
    expect(await pressBackButton(page)).toBe(true);
    await expect(find(page)).toHaveCount(0);
    await expect(error).toBeVisible();
    expect(await pressBackButton(page)).toBe(true);
    await expect(error).toHaveCount(0);
  });
}

test('the back button closes an error that appeared in front of a modal, and then the modal', async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {state: 'being_serviced', features: ['helmet']});
  await openAs('mechanic');
  await ringOnRepairCard(page, backend);
  // The modal opens while the ring request is pending, so the error comes later and lands on top.
  // Back therefore has to close the error first.
  await page.getByText('More', {exact: true}).click();
  const error = page.getByTestId(Dialog.title).filter({hasText: 'Refused'});
  const modal = page.getByText('Unlock helmet');
  await expect(error).toBeVisible();
  await pressBackButton(page);
  await expect(error).toHaveCount(0);
  await expect(modal).toBeVisible();
  await pressBackButton(page);
  await expect(modal).toHaveCount(0);
});

test('the back button does not dismiss an error behind the menu', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  delayRejection(backend, '/vehicle/ring');
  await page.getByText('Sound', {exact: true}).click();
  await openMenu(page);
  const error = page.getByTestId(Dialog.title).filter({hasText: 'Refused'});
  // The error must already exist behind the menu, or the check after the press would prove
  // nothing.
  await expect(error).toHaveCount(1);
  // On a phone, the menu then closes.
  expect(await pressBackButton(page)).toBe(false);
  await expect(error).toHaveCount(1);
});
