/*
 * Covers pickup and return reports of batteries: filing them with photos, confirming, editing,
 * grouping and paging. Tests that compare exact titles first replace the seeded reports, then open
 * the list through the menu and use the helpers to fill in, submit and close a form. The central
 * rule is that a report is filed once, despite double clicks, failed requests, lost responses or a
 * form that was left early. To prove it, the tests count requests and compare them with the
 * reports that the backend holds.
 */
import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {BACKEND_ORIGIN} from '../devBackend/origin';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {swipe} from './swipe';

test.use(fakeCameraOptions);

const {BottomModal, Dialog, Camera, AppBarButton, MenuView} = $tid.components;
const batteryInventoryApiPath = '/rentalBatteryInventory';

const openBatteryReports = async (page: Page) => {
  await openMenu(page);
  await page.getByTestId(MenuView.items.batteryInventory).click();
};
const goBack = (page: Page) => page.getByTestId(AppBarButton.actionButtonContainer).last().click();
const getSubmitButton = (page: Page) => page.getByRole('button', {name: 'Submit', exact: true});
/**
 * The anchors and the number in brackets keep out texts such as "Pickup report".
 */
const getReportTitles = (page: Page) => page.getByText(/^(Pickup|Return) \(\d+\)$/);

async function takePhoto(page: Page) {
  await page.getByTestId($tid.screens.SearchReportScreen.photoInput).click();
  await page.getByTestId(Camera.shutterButton).click();
  // The next click would hit the camera if it were still open.
  await expect(page.getByTestId(Camera.shutterButton)).toHaveCount(0);
}

/**
 * Fills in the same values each time. The tests about duplicates depend on two calls making equal
 * reports.
 */
async function submitPickupReport(page: Page) {
  await page.getByText('Submit pickup report').click();
  await page.getByLabel('Charged batteries').fill('12');
  await takePhoto(page);
  await getSubmitButton(page).click();
}

async function closeSuccessMessage(page: Page, {titles}: {titles: string[]}) {
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Pickup report is created');
  await page.getByTestId(BottomModal.primaryButton).click();
  // The list is behind the message, so the titles are compared after the message is closed. They
  // are passed with the newest report first.
  await expect(getReportTitles(page)).toHaveText(titles);
}

/**
 * Starts without reports, so new ones get ids from 1 and the titles can be predicted.
 */
const resetBackendWithBatteryReports = (backend: DevControls, battery_reports: object) =>
  backend.reset({scenario: 'no-battery-reports', state: {battery_reports}});

test('a contractor files a pickup report and a return report with photos, each only once', async ({
  page,
  backend,
  openAs,
}) => {
  resetBackendWithBatteryReports(backend, {});
  await openAs('contractor');
  await openBatteryReports(page);
  await expect(page.getByText('No reports submitted')).toBeVisible();
  await page.getByText('Submit pickup report').click();
  // Submitting the empty form brings up both validation messages.
  await getSubmitButton(page).click();
  const countError = page.getByText('Please enter the number of charged batteries');
  await expect(countError).toBeVisible();
  await expectAccessible(page);
  await expect(page.getByText('At least one photo of charged batteries is required')).toBeVisible();
  const count = page.getByLabel('Charged batteries');
  // Types key by key. The letter and the space are dropped, which leaves 12, and the error goes
  // away without another submit.
  await count.pressSequentially('1a 2');
  await expect(count).toHaveValue('12');
  await expect(countError).toHaveCount(0);
  await takePhoto(page);
  // Taking a photo sends nothing. The upload waits until the form is submitted.
  expect(backend.getRequests(`${batteryInventoryApiPath}/reportImage/upload`)).toEqual([]);

  // The first request fails. The form keeps its values, and the worker can submit it again after dismissing the error.
  backend.scriptResponse({path: `${batteryInventoryApiPath}/report/addPickup`, reply: {code: 500, message: 'DOWN'}});
  await getSubmitButton(page).dblclick();
  await page.getByTestId(Dialog.secondaryButton).click();
  await getSubmitButton(page).dblclick();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Pickup report is created');
  // Skips the upload of the failed attempt. Submitting again uploads the photo again, so the two
  // report requests carry image 1 and image 2.
  const [, upload] = backend.getRequests(`${batteryInventoryApiPath}/reportImage/upload`);
  expect(upload!.body).toEqual([expect.objectContaining({name: 'file'})]);
  await expectRequestBodies(
    backend,
    `${batteryInventoryApiPath}/report/addPickup`,
    [1, 2].map(id => ({charged_batteries: 12, comment: null, image_ids: [id]})),
  );
  await page.getByTestId(BottomModal.primaryButton).dblclick();
  await expect(getReportTitles(page)).toHaveText(['Pickup (1)']);
  // The list has to show the photo of the attempt that succeeded.
  await expect(page.locator('img[src*="/__files/2"]')).toBeVisible();
  await expectAccessible(page);

  // Filing a pickup also gives the worker a swap session with all 12 batteries left.
  await expect
    .poll(() => backend.liveState.battery_swap_sessions[101])
    .toEqual({batteries_left: 12, is_expired: false});

  // Leave the form while the report is being sent. The report must still appear in the list, and the next form must be
  // empty.
  await page.getByText('Submit return report').last().click();
  await page.getByLabel('Damaged batteries (optional)').fill('1');
  await page.getByLabel('Discharged batteries').fill('10');
  await takePhoto(page);
  // Keeps the return report in transit while the worker goes back and opens another form.
  backend.scriptResponse({path: `${batteryInventoryApiPath}/report/addReturn`, delayMs: 3000});
  await getSubmitButton(page).click();
  await goBack(page);
  await page.getByText('Submit pickup report').click();
  // The field for charged batteries was left blank and is stored as 0. Polling also waits out the
  // delay, so the checks below look at the new form after the old report has been saved.
  await expect.poll(() => backend.liveState.battery_reports[1]!.return_report?.charged_batteries).toBe(0);
  await expect(page.getByLabel('Charged batteries')).toHaveValue('');
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);
  await goBack(page);
  await expect(getReportTitles(page)).toHaveText(['Pickup (1)', 'Return (2)']);
  // Both rows show the number of batteries that the worker picked up (12), not the number that they returned (11).
  await expect(page.getByText('12', {exact: true})).toHaveCount(2);
});

test('a pickup report with a lost response is not filed twice, but the worker can file an identical one later', async ({
  page,
  backend,
  openAs,
}) => {
  resetBackendWithBatteryReports(backend, {});
  await openAs('contractor');
  await openBatteryReports(page);
  const add = `${batteryInventoryApiPath}/report/addPickup`;
  const list = `${batteryInventoryApiPath}/report/getPaginatedList`;
  // Submits a report whose request is going to fail, and dismisses the error.
  const file = async () => {
    await submitPickupReport(page);
    await page.getByTestId(Dialog.secondaryButton).click();
  };
  // One `add` request per listed report means that nothing was sent twice.
  const finish = async (...titles: string[]) => {
    await closeSuccessMessage(page, {titles});
    expect(backend.getRequests(add)).toHaveLength(titles.length);
  };

  // The report list can be loaded here. After the error is dismissed, the app finds the saved
  // report by itself and shows the success message, without another submit.
  backend.scriptResponse({path: add, drop: 'answer'});
  await file();
  await finish('Pickup (1)');

  // The report is saved, but the response is lost.
  backend.scriptResponse({path: add, drop: 'answer'});
  // The app loads the report list before it sends the report. This request succeeds.
  backend.scriptResponse({path: list, delayMs: 0});
  // Then the list can't be loaded for a while, so the app can't tell whether the report was saved. It must not send the
  // report again.
  backend.scriptResponse({path: list, drop: true, times: 3});
  await file();
  // The numbers count the list requests since the test started. Waiting for 5, and later for 7,
  // keeps the next click from coming before the app has tried to load the list.
  await expect.poll(() => backend.getRequests(list).length).toBe(5);
  await getSubmitButton(page).click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect.poll(() => backend.getRequests(list).length).toBe(7);
  // The list can be loaded again, so this click finds the saved report. `finish` confirms that
  // there were still only two `add` requests.
  await getSubmitButton(page).click();
  await finish('Pickup (2)', 'Pickup (1)');

  backend.scriptResponse({path: add, drop: true});
  await file();
  await getSubmitButton(page).click();
  await expect(page.getByTestId(BottomModal.title)).toBeVisible();
  expect(Object.keys(backend.liveState.battery_reports)).toHaveLength(3);
  // Three uploads for three reports: submitting again after a lost response didn't upload the
  // photo again.
  expect(backend.getRequests(`${batteryInventoryApiPath}/reportImage/upload`)).toHaveLength(3);
});

test('a report that the worker files again while its photos are still being uploaded is filed once', async ({
  page,
  backend,
  openAs,
}) => {
  resetBackendWithBatteryReports(backend, {});
  await openAs('contractor');
  await openBatteryReports(page);
  const upload = `${batteryInventoryApiPath}/reportImage/upload`;
  // Upload and report counts must both equal the number of titles, so neither a photo nor a report
  // may be duplicated.
  const finish = async (...titles: string[]) => {
    await closeSuccessMessage(page, {titles});
    expect(backend.getRequests(upload)).toHaveLength(titles.length);
    expect(Object.keys(backend.liveState.battery_reports)).toHaveLength(titles.length);
  };
  // Holds back the upload for eight seconds, long enough to leave the form and submit an equal
  // report.
  backend.scriptResponse({path: upload, delayMs: 8000});
  await submitPickupReport(page);
  // The first upload has to be under way before the form is left, otherwise the second submit
  // wouldn't overlap with it.
  await expect.poll(() => backend.getRequests(upload)).toHaveLength(1);
  await goBack(page);
  await submitPickupReport(page);
  await finish('Pickup (1)');
  // The worker has seen the first report in the list, so an equal one is a new report.
  await submitPickupReport(page);
  await finish('Pickup (2)', 'Pickup (1)');
});

test('the reports are reloaded after a failed request or a lost response', async ({page, backend, openAs}) => {
  resetBackendWithBatteryReports(backend, {10: {pickup_report: {initiator_id: 101, charged_batteries: 9}}});
  await openAs('warehouse_manager');
  // The first load of the list fails. An empty list must not be reported then, because the app
  // doesn't know whether there are reports.
  backend.scriptResponse({path: `${batteryInventoryApiPath}/report/getPaginatedList`, drop: true});
  await openBatteryReports(page);
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(page.getByText('No reports submitted')).toHaveCount(0);
  await page.getByText('Submit pickup report').click();
  // Coming back from the form loads the list again, and this time the report appears.
  await goBack(page);
  await expect(getReportTitles(page)).toHaveText(['Pickup (10)']);

  await page.getByLabel('Edit pickup report').click();
  const count = page.getByLabel('Charged batteries');
  await count.fill('8');
  backend.scriptResponse({
    path: `${batteryInventoryApiPath}/report/confirmPickup`,
    reply: {code: 500, message: 'DOWN'},
  });
  await getSubmitButton(page).click();
  await page.getByTestId(Dialog.secondaryButton).click();
  // After a failed change, the app fetches the report once to see what the server has. The report
  // is unchanged, so the form stays open and can be submitted again.
  await expect.poll(() => backend.getRequests(`${batteryInventoryApiPath}/report/getPickupDetails`)).toHaveLength(1);
  // This time the change is saved and only the answer is lost. The form keeps its value behind the
  // error, and closes after the error is dismissed because the server already has the change.
  backend.scriptResponse({path: `${batteryInventoryApiPath}/report/confirmPickup`, drop: 'answer'});
  await getSubmitButton(page).click();
  await expect(count).toHaveValue('8');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(count).toHaveCount(0);
  await expect(page.getByText('Updated')).toBeVisible();
});

test('a manager confirms and edits the reports of other workers', async ({page, backend, openAs}) => {
  // Backend times are in seconds. The offsets below give the reports distinct ages.
  const created = Math.floor(Date.now() / 1000) - 60;
  const note = {comment: 'x', discharged_batteries: 4, charged_batteries: 5};
  resetBackendWithBatteryReports(backend, {
    10: {pickup_report: {initiator_id: 101, charged_batteries: 9, created: created + 3}},
    20: {pickup_report: {initiator_id: 103, created: created + 2}},
    30: {pickup_report: {status: 'confirmed', created: created + 1}, return_report: note},
  });
  await openAs('warehouse_manager');
  await openBatteryReports(page);
  // By time alone, 20 would come before the older 30. It comes last because managers see the
  // reports grouped by worker. Return 31 directly follows its pickup.
  await expect(getReportTitles(page)).toHaveText(['Pickup (10)', 'Pickup (30)', 'Return (31)', 'Pickup (20)']);
  await expect(page.getByText('Pending')).toHaveCount(1);
  const confirm = page.getByRole('button', {name: 'Confirm', exact: true});
  await expect(confirm).toHaveCount(2);

  await confirm.first().click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Confirm pickup report?');
  await page.getByTestId(BottomModal.secondaryButton).click();
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);
  await confirm.first().click();
  // After this failure, the question has to stay open so that the manager can confirm again.
  backend.scriptResponse({
    path: `${batteryInventoryApiPath}/report/confirmPickup`,
    reply: {code: 500, message: 'DOWN'},
  });
  await page.getByTestId(BottomModal.primaryButton).click();
  await page.getByTestId(Dialog.secondaryButton).click();
  backend.scriptResponse({path: `${batteryInventoryApiPath}/report/confirmPickup`, delayMs: 4000});
  await page.getByTestId(BottomModal.primaryButton).dblclick();
  // While the request is running, the cancel button must not close the question. It closes by
  // itself once the answer arrives.
  await page.getByTestId(BottomModal.secondaryButton).click();
  await expect(page.getByTestId(BottomModal.title)).toBeVisible();
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);
  const confirmed = {id: 10, charged_batteries: 9, comment: null, image_ids: []};
  // Two equal bodies: the failed attempt and a single request from the double click. Confirming
  // sends the values of the report unchanged.
  await expectRequestBodies(backend, `${batteryInventoryApiPath}/report/confirmPickup`, [confirmed, confirmed]);
  await expect(page.getByText('Confirmed')).toHaveCount(2);

  await page.getByLabel('Edit return report').click();
  await expect(page.getByLabel('Discharged batteries')).toHaveValue('4');
  await expect(page.getByLabel('Charged batteries', {exact: true})).toHaveValue('5');
  await expect(page.getByText('Please take a photograph')).toHaveCount(0);
  await page.getByPlaceholder('Leave a note (optional)').fill('');
  await getSubmitButton(page).dblclick();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Return report changed');
  // The keys after `...note` win, so the cleared note is expected as an empty string instead of
  // `x`. The damaged count, which the seeded report lacks, is sent as 0.
  await expectRequestBodies(backend, `${batteryInventoryApiPath}/report/confirmReturn`, [
    {id: 31, ...note, damaged_batteries: 0, comment: '', image_ids: []},
  ]);
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByText('Updated')).toBeVisible();
});

test.describe('in another time zone', () => {
  test.use({timezoneId: 'Asia/Tokyo'});

  test('managers see reports grouped by local day and worker, other roles see the newest first', async ({
    page,
    backend,
    openAs,
  }) => {
    // Turns a wall clock time in Tokyo into seconds. 23:50 on May 19 and 00:10 on May 20 are 14:50
    // and 15:10 UTC on the same day, so grouping by UTC day would put all three reports under one
    // heading.
    const at = (time: string) => Date.parse(`${time}:00+09:00`) / 1000;
    resetBackendWithBatteryReports(backend, {
      1: {pickup_report: {initiator_id: 105, created: at('2025-05-19T23:50')}},
      2: {pickup_report: {initiator_id: 107, created: at('2025-05-20T00:10')}},
      3: {pickup_report: {initiator_id: 103, created: at('2025-05-20T00:10')}},
    });
    // Set before the app opens, so that "Today" means May 20 whenever the test runs.
    await page.clock.setFixedTime(new Date('2025-05-20T10:00:00+09:00'));
    await openAs('admin');
    await openBatteryReports(page);
    const rows = page.getByText(/^(Today|Yesterday), |^(Ines Holt|Nora Dahl|Greta Moss)$|^Pickup \(/);
    const today = ['Today, May 20', 'Ines Holt', 'Pickup (3)', 'Nora Dahl', 'Pickup (2)'];
    await expect(rows).toHaveText([...today, 'Yesterday, May 19', 'Greta Moss', 'Pickup (1)']);
    await openAs('contractor');
    await openBatteryReports(page);
    // Without groups, the newest report comes first. Reports 3 and 2 have the same time, and the
    // higher id leads.
    await expect(rows).toHaveText(['Pickup (3)', 'Pickup (2)', 'Pickup (1)']);
    await expect(page.getByText('Confirm', {exact: true})).toHaveCount(0);
  });
});

test('a report opens at the photo that its tile shows, and the list loads page by page', async ({
  page,
  backend,
  openAs,
}) => {
  await openAs('mechanic');
  await openBatteryReports(page);
  await expect(getReportTitles(page).first()).toBeVisible();
  const image_urls = [0, 1, 2].map(index => `${BACKEND_ORIGIN}/__photos/${index}.png`);
  // Added while the list is already open, so the report appears only after the list is pulled down
  // to reload.
  backend.patchState({battery_reports: {9000: {pickup_report: {image_urls, comment: 'Row two'}}}});
  await expect(async () => {
    // If the page responds too slowly, the browser handles the drag as one of its own gestures, so retry.
    await swipe(page, [200, 300], [200, 600]);
    await expect(getReportTitles(page).first()).toHaveText('Pickup (9000)', {timeout: 2000});
  }).toPass();

  // The list and the opened report can hold the same photo, and `last()` takes the later one in
  // the page. Requiring 90% tells the current photo from a neighbor that is partly scrolled in.
  const isShown = (index: number) =>
    expect(page.locator(`img[src$="/__photos/${index}.png"]`).last()).toBeInViewport({ratio: 0.9});
  await isShown(0);
  // Drags one photo to the left, from 0 to 1. The report and the full view opened below both have
  // to start at photo 1.
  await swipe(page, [180, 300], [40, 300]);
  await isShown(1);
  // Wait until the browser has reported the end of the scroll. Before that, the app doesn't know which photo is shown.
  await page.waitForTimeout(500);
  await getReportTitles(page).first().click();
  await expect(page.getByText('Row two')).toBeVisible();
  await isShown(1);
  await expect(async () => {
    // A photo doesn't react to clicks until it has loaded, so retry.
    await page.mouse.click(200, 150);
    await expect(page.getByTestId(AppBarButton.title).last()).toHaveText('Pickup (9000)', {timeout: 1000});
  }).toPass();
  await isShown(1);
  // The report is reloaded when the worker returns to it. If that fails, the report stays open.
  const detailsPath = `${batteryInventoryApiPath}/report/getPickupDetails`;
  backend.scriptResponse({path: detailsPath, reply: {code: 500, message: 'DOWN'}});
  await goBack(page);
  await page.getByTestId(Dialog.secondaryButton).last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(page.getByText('Row two')).toBeVisible();
  await page.getByLabel('Back').click();

  const path = `${batteryInventoryApiPath}/report/getPaginatedList`;
  // The first page was loaded together with the screen. After this, only the requests of the
  // button are counted, which ask for pages 2 and 3.
  backend.clearRequests();
  const loadMore = page.getByRole('button', {name: 'Load more'});
  await loadMore.click();
  await expect.poll(() => backend.getRequests(path).length).toBe(1);
  await loadMore.click();
  // The button disappears after page 3, because there is nothing left to load.
  await expect(loadMore).toHaveCount(0);
  await expectRequestBodies(
    backend,
    path,
    [2, 3].map(number => ({page: number, items_per_page: 10})),
  );
  await expect(getReportTitles(page).last()).toBeVisible();

  // Here the details fail on the first load, not on a reload. After the error is dismissed, the
  // worker has to end up on the list.
  backend.scriptResponse({path: detailsPath, reply: {code: 500, message: 'DOWN'}});
  await page
    .getByText(/^Pickup \(/)
    .last()
    .click();
  await page.getByTestId(Dialog.secondaryButton).last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(page.getByText('Battery inventory reports')).toBeVisible();
});

test('selecting the battery swap filter without batteries opens the pickup form', async ({page, backend, openAs}) => {
  // Removes the contractor's swap session, so there are no batteries to swap and the filter leads
  // to the pickup form.
  backend.patchState({battery_swap_sessions: {101: null}});
  await openAs('contractor');
  const button = page.getByLabel('Filters', {exact: true});
  await button.click();
  await page.getByText('Battery swap', {exact: true}).click();
  await page.getByTestId(Dialog.primaryButton).click();
  await expect(page.getByTestId(AppBarButton.title)).toHaveText('Pickup report');
  await goBack(page);
  await expect(button).toBeVisible();
});
