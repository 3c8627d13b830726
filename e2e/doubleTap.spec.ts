import type {Locator, Page} from '@playwright/test';

import {expectRequestBodies} from './expectRequestBodies';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openSettings} from './openSettings';

test.use(fakeCameraOptions);

const {AppBar, AppBarButton, BottomModal, Camera, MenuView, StatisticsDatePicker} = $tid.components;
const {SearchReportScreen, SettingsScreen, StatisticsStartScreen} = $tid.screens;

/**
 * Sends all touch events at once. If each one waited for the previous one, the two taps could be too far apart on a
 * busy machine.
 */
async function doubleTap(page: Page, target: Locator) {
  const {x, y, width, height} = (await target.boundingBox())!;
  const finger = {x: x + width / 2, y: y + height / 2};
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchEnd', touchPoints: (typeof finger)[]) =>
    browser.send('Input.dispatchTouchEvent', {type, touchPoints});
  await Promise.all([
    touch('touchStart', [finger]),
    touch('touchEnd', []),
    touch('touchStart', [finger]),
    touch('touchEnd', []),
  ]);
  await browser.detach();
}

test('the second tap of a double tap has no effect on the screen that the first one reveals', async ({
  page,
  backend,
  openAs,
}) => {
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId(MenuView.items.batteryInventory).click();
  await page.getByText('Submit pickup report').last().click();
  const count = page.getByLabel('Charged batteries');
  await count.fill('11');

  // The camera's back button and shutter button are at the same positions as the back button and the "Submit" button of
  // the form behind it. The second tap must not press the form's buttons.
  const addPhoto = page.getByTestId(SearchReportScreen.photoInput);
  await addPhoto.click();
  await doubleTap(page, page.getByTestId(AppBar.actionButtonContainer));
  await expect(page.getByTestId(Camera.shutterButton)).toHaveCount(0);
  await addPhoto.click();
  await expect(page.getByTestId(Camera.shutterButton)).toBeEnabled();
  await doubleTap(page, page.getByTestId(Camera.shutterButton));
  await count.fill('12');
  await page.getByRole('button', {name: 'Submit', exact: true}).click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Pickup report is created');
  await expectRequestBodies(backend, '/rentalBatteryInventory/report/addPickup', [
    {charged_batteries: 12, comment: null, image_ids: [1]},
  ]);
  await page.getByTestId(BottomModal.primaryButton).click();

  await openSettings(page);
  const language = page.getByTestId(SettingsScreen.languageSelector);
  await language.click();
  await doubleTap(page, page.getByTestId(AppBarButton.actionButtonContainer).last());
  // The menu button is at the same position as the back button, but on the screen behind it. If the second tap had
  // pressed it, the menu would now be open and this click would fail.
  await language.click();
  // After a double tap, the app briefly ignores taps at the same position. Taps on other controls must still work.
  await page.getByText('Lietuvių').tap();
  await expect(page.getByRole('heading', {name: 'Kalba'})).toBeVisible();
});

test('a double tap on a card has no effect on the screen that the card opens', async ({page, openAs}) => {
  await openAs('admin');
  await openMenu(page);
  await page.getByTestId(MenuView.items.statistics).click();
  await expect(page.getByTestId(MenuView.chargerName)).not.toBeInViewport();
  await doubleTap(page, page.getByTestId(StatisticsStartScreen.repairStatisticsButton));
  // If the second tap had opened the date picker, it would cover this field.
  await page.getByTestId(StatisticsDatePicker.start).click();
  await expect(page.getByTestId(StatisticsDatePicker.picker)).toBeVisible();
});

test('a double tap on the search button opens the search and does not cancel it', async ({page}) => {
  await page.goto('/kit-gallery/search');
  await doubleTap(page, page.getByTestId(AppBarButton.actionButtonSecondary));
  await page.locator('input').first().fill('brake');
  await expect(page.getByTestId('gallery.search.barList').getByTestId('gallery.search.part')).toHaveCount(2);
});
