/*
 * Tests how managers handle the areas that drivers are responsible for: selecting an area,
 * removing a driver, and creating or changing a schedule. The tests open the app in a manager role
 * and script slow, failing or lost responses, to check that the screens stay correct while
 * requests are pending or repeated. Scripted responses are set up before the action that triggers
 * the request. Counts of recorded requests then show whether a double click or a retry sent more
 * than it should.
 */
import type {Page} from '@playwright/test';

import {expandSheet} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {getScreenColorAt} from './getScreenColorAt';
import {openMenu} from './openMenu';

const {AppBarButton, BottomModal, Dialog, MenuView, StatisticsDatePicker} = $tid.components;
const responsibilityAreaApiPath = '/charger/responsibilityArea';

const openResponsibilityAreas = async (page: Page) => {
  await openMenu(page);
  await page.getByTestId(MenuView.items.responsibilityAreas).click();
  // Wait until the area is fully visible. Otherwise, a click would make the browser scroll the whole sheet to reach it.
  await expect(page.getByText('Northfield')).toBeInViewport({ratio: 1});
};
const getVisibleButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name}).filter({visible: true});

test('a manager selects an area on the map and removes a driver', async ({page, backend, openAs}) => {
  await openAs('admin');
  await openResponsibilityAreas(page);
  // A locator is evaluated anew at each use. That's why the same variable can match one area after
  // the selection and six after the return to the list.
  const areas = getVisibleButton(page, /assigned$/);
  await expect(areas.first()).toContainText('Harbourside');
  // Wait until the map has zoomed out to the whole city, because a press would interrupt the animation.
  const northfield = {x: 199, y: 394};
  // The map offers no element to look for at this point, so its readiness is read from the pixel's
  // color. The coordinates only fit the viewport and the map section the test runs with.
  await expect.poll(() => getScreenColorAt(page, northfield.x, northfield.y)).toBe('#2e86c1');
  await page.mouse.click(northfield.x, northfield.y);
  await expect(page.getByText('Area schedules')).toBeVisible();
  // A press on the map narrows the list to the selected area, whose button then can't be pressed
  // again.
  await expect(areas).toHaveCount(1);
  await expect(areas).toContainText('Northfield');
  await expect(areas).toBeDisabled();
  await expectAccessible(page);

  backend.scriptResponse({
    path: `${responsibilityAreaApiPath}/schedule/deactivate`,
    reply: {code: 500, message: 'DOWN'},
  });
  await expandSheet(page);
  const driver = page.getByText('Milda Rask');
  // `nth` counts from zero, so this is the second "Remove" button. It has to belong to the driver
  // above, whose name must be gone at the end.
  await getVisibleButton(page, 'Remove').nth(1).click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Remove driver');
  await page.getByTestId(BottomModal.primaryButton).dblclick();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Something went wrong');
  // Make the areas fail to reload. The error must appear on top of the confirmation dialog.
  backend.scriptResponse({path: `${responsibilityAreaApiPath}/getList`, delayMs: 6000, drop: true});
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Remove driver');
  // Make sure the first error is gone. Otherwise, the next click could hit its button instead of
  // waiting for the error of the delayed reload, which comes about six seconds later.
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  // Count only now, after the failed reload, so that the check below sees just the reload that
  // follows the successful removal.
  const listsBefore = backend.getRequests(`${responsibilityAreaApiPath}/getList`).length;
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(driver).toHaveCount(0);
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);
  // One rejected and one successful request. A third one would mean that the double click had sent
  // the removal twice.
  await expect.poll(() => backend.getRequests(`${responsibilityAreaApiPath}/schedule/deactivate`)).toHaveLength(2);
  await expect.poll(() => backend.getRequests(`${responsibilityAreaApiPath}/getList`)).toHaveLength(listsBefore + 1);

  await getVisibleButton(page, 'Back to list').click();
  await expect(areas).toHaveCount(6);
  // Unlike the press on the map, a selection from the list keeps all six areas in it.
  await areas.filter({hasText: 'Eastgate'}).click();
  await expect(page.getByText('Lena Quill')).toBeVisible();
  await expect(areas).toHaveCount(6);
});

// The reload after the removal finishes while the form covers the map. The test checks that its
// result isn't lost and that the old list doesn't come back.
test('a removed driver disappears even if the manager opens a form before the areas have reloaded', async ({
  page,
  backend,
  openAs,
}) => {
  await openAs('admin');
  await openResponsibilityAreas(page);
  await getVisibleButton(page, /assigned$/)
    .filter({hasText: 'Northfield'})
    .click();
  await expandSheet(page);
  const driver = page.getByText('Milda Rask');
  // Without this check, the final count of 0 would also pass if the driver had never been shown.
  await expect(driver).toBeVisible();

  const listPath = `${responsibilityAreaApiPath}/getList`;
  backend.scriptResponse({path: listPath, delayMs: 2000});
  // Start listening before the removal and await the result later, because a response that arrives
  // before the listener exists would be missed.
  const reload = page.waitForResponse(response => response.url().includes(listPath));
  await getVisibleButton(page, 'Remove').nth(1).click();
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);
  await getVisibleButton(page, 'Add driver').first().click();
  await expect(page.getByText('Select driver')).toBeVisible();
  await reload;
  // The map reloads the areas again when the manager returns. Delay that response.
  backend.scriptResponse({path: listPath, delayMs: 30_000});
  await page.getByTestId(AppBarButton.actionButtonContainer).click();
  // Wait for the map's heading first. On the form, the driver's name could be missing for other
  // reasons.
  await expect(page.getByText('Areas schedules')).toBeVisible();
  await expect(driver).toHaveCount(0);
});

test('a manager can load the areas again if the first request fails', async ({page, backend, openAs}) => {
  // Set up before the app opens, so the very first request for the areas fails.
  backend.scriptResponse({path: `${responsibilityAreaApiPath}/getList`, drop: true});
  await openAs('admin');
  // `openResponsibilityAreas` can't be used here, because it waits for an area that doesn't appear
  // until the retry.
  await openMenu(page);
  await page.getByTestId(MenuView.items.responsibilityAreas).click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await getVisibleButton(page, 'Try again').click();
  await expect(page.getByText('Northfield')).toBeVisible();
  await expect(getVisibleButton(page, 'Try again')).toHaveCount(0);
});

test('a manager assigns a driver to an area and changes the schedule', async ({page, backend, openAs}) => {
  await openAs('warehouse_manager');
  await openResponsibilityAreas(page);
  // Keeps the first form without drivers. It must not claim that there are none while they are
  // still loading, and the manager must be able to leave it. The form opened afterwards sends a
  // request that isn't delayed.
  backend.scriptResponse({path: '/charger/responsibilityArea/getChargerProfileList', delayMs: 20_000});
  await getVisibleButton(page, 'Add driver').first().click();
  await expect(page.getByText('Select driver')).toBeVisible();
  await expect(page.getByText('There are no drivers')).toHaveCount(0);
  await page.getByTestId(AppBarButton.actionButtonContainer).click({timeout: 5000});
  await getVisibleButton(page, 'Add driver').first().click();
  await expect(getVisibleButton(page, 'Milda Rask')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId(AppBarButton.actionButtonSecondary).click();
  // The keys go to whatever has the focus, so the button before has to focus the search field.
  // Capital letters and a part of the surname must be enough to find Lena Quill.
  await page.keyboard.type('QUI');
  await getVisibleButton(page, 'Lena Quill').click();

  const submit = getVisibleButton(page, 'Submit');
  // The initial dates don't pass the validation, so this shows an error under the form. Ticking
  // the checkbox then removes the end date and with it the conflict.
  await submit.click();
  await expect(page.getByText('End date should be after start date')).toBeVisible();
  await page.getByRole('checkbox').click();
  await expect(page.getByTestId(StatisticsDatePicker.end)).toHaveCount(0);
  await expectAccessible(page);
  backend.scriptResponse({
    path: `${responsibilityAreaApiPath}/schedule/create`,
    reply: {code: 400, message: 'CHARGER_RESPONSIBILITY_AREA_SCHEDULE_OVERLAP'},
  });
  await submit.click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Something went wrong');
  await expect(page.getByTestId(Dialog.message)).toHaveText(/^Area schedules conflict\./);
  await page.getByTestId(Dialog.secondaryButton).click();
  // The rejected request must not reset the form.
  await expect(page.getByRole('checkbox')).toBeChecked();
  // The server creates the schedule, but its response is lost. So it rejects the next request.
  backend.scriptResponse({path: `${responsibilityAreaApiPath}/schedule/create`, drop: 'answer'});
  await submit.click();
  await page.getByTestId(Dialog.secondaryButton).click();
  // Although the server rejects this request, the schedule already exists, so the app has to
  // report success.
  await submit.dblclick();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Driver assigned');
  // The overlap, the lost response and the last attempt make three. The double click must not add
  // a fourth.
  await expect.poll(() => backend.getRequests(`${responsibilityAreaApiPath}/schedule/create`)).toHaveLength(3);
  await page.getByTestId(BottomModal.primaryButton).click();

  // The app must return to the existing map instead of opening a second one on top.
  await expect(page.getByText('Areas schedules')).toHaveCount(1);
  const area = getVisibleButton(page, /assigned$/).first();
  await expect(area).toContainText('2 assigned');
  await area.click();
  await expandSheet(page);
  await getVisibleButton(page, /^Lena Quill/).click();
  await expect(page.getByRole('checkbox')).toBeChecked();
  // Without the tick, the schedule needs an end date again, and the form must not make one up.
  await page.getByRole('checkbox').click();
  await submit.click();
  await expect(page.getByText('End date is required')).toBeVisible();
  await page.getByTestId(StatisticsDatePicker.end).click();
  const picker = page.getByTestId(StatisticsDatePicker.picker);
  // Next year keeps the end date in the future whenever the test runs. The label checked at the
  // end shows no year, so it stays the same.
  const nextYear = new Date().getFullYear() + 1;
  await picker.locator('input').fill(`${nextYear}-02-01T08:00`);
  await picker.getByText('OK').click();
  await expect(page.getByText('End date is required')).toHaveCount(0);
  await submit.click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Schedule updated');
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(getVisibleButton(page, /^Lena Quill/)).toContainText('Feb 1, 08:00');
});
