/*
 * Types vehicle codes on the check-in and check-out screens and compares the count, the messages
 * and the requests that reach the fake backend. Scripted responses are queued before the codes are
 * typed, and later requests get the backend's normal answer. The tests cover repeated codes,
 * failures, codes typed faster than the server answers, and leaving the screen while codes are
 * waiting. The last one checks that a theme change doesn't reload the app at the cost of the
 * count.
 */
import type {Page} from '@playwright/test';

import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {setStoredTheme} from './setStoredTheme';
import {typeVehicleCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

test.use(fakeCameraOptions);

const {AppBar, MenuView, Dialog} = $tid.components;

/** Compares the exact text, because the app bar also shows the number of unread news. */
const expectCount = (page: Page, count: number) =>
  expect(page.getByTestId(AppBar.view).filter({visible: true}).getByText(String(count), {exact: true})).toBeVisible();

test('a worker checks several vehicles in and out', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({
    vehicles: {
      1: {uuid: '123-456', state: 'collected'},
      2: {uuid: '222-222', state: 'collected', iot_errors: [7]},
      3: {uuid: '333-333', state: 'collected'},
    },
  });
  await openAs('contractor');
  const open = async (item: string, view: string) => {
    await openMenu(page);
    await page.getByTestId(item).click();
    await expect(page.getByTestId(view)).toBeVisible();
  };
  // The text has to be inside the viewport, since being in the document isn't enough for a message
  // the worker should see.
  const expectToast = (text: string | RegExp) => expect(page.getByText(text)).toBeInViewport();
  const openCheckOut = () => open(MenuView.items.checkOut, $tid.screens.CheckOutScreen.view);
  const openCheckIn = () => open(MenuView.items.checkIn, $tid.screens.CheckInScreen.view);

  await openCheckOut();
  await expectAccessible(page);
  backend.scriptResponse({path: '/deploySession/checkOut', reply: {code: 500, message: 'DOWN'}});
  await typeVehicleCode(page, '123456');
  await page.getByTestId(Dialog.secondaryButton).click();
  // A failed unlock isn't counted, and the same code can be typed again right away.
  await expectCount(page, 0);
  backend.scriptResponse({
    path: '/deploySession/checkOut',
    reply: {code: 0, data: {vehicle_charge: 80, unlocked_for_sec: 61}},
  });
  await typeVehicleCode(page, '123456');
  // The time is rounded up to whole minutes, so 61 seconds become 2 minutes.
  await expectToast(/Vehicle 123-456 \(battery charge: 80%\)\s+unlocked for 2 minutes\./);
  await expectCount(page, 1);
  await typeVehicleCode(page, '123456');
  await expectToast('The vehicle has been scanned and unlocked already.');
  await expectCount(page, 1);
  // This vehicle locks itself again immediately, so the second scan must unlock it once more.
  backend.scriptResponse({
    path: '/deploySession/checkOut',
    reply: {code: 0, data: {vehicle_charge: 80, unlocked_for_sec: 0}},
  });
  for (const code of ['222222', '222222']) await typeVehicleCode(page, code);
  // 123456 was typed three times but sent twice: once for the failure and once for the success.
  // The third entry was answered without a request. 222-222 was sent twice because it had locked
  // itself, yet it counts once.
  await expectRequestBodies(
    backend,
    '/deploySession/checkOut',
    ['123-456', '123-456', '222-222', '222-222'].map(vehicle_uuid => ({vehicle_uuid, is_scanned: false})),
  );
  await expectCount(page, 2);

  await openCheckIn();
  await expectCount(page, 0);
  await typeVehicleCode(page, '123456');
  await expectToast('Collection task completed (123-456)');
  await typeVehicleCode(page, '123456');
  await expectToast('Collection task already closed (123-456)');
  await expectCount(page, 1);
  // This vehicle was set up with an entry in `iot_errors`. The worker gets a warning, but the
  // vehicle still counts.
  await typeVehicleCode(page, '222222');
  await expectToast(/^⚠️ Vehicle \(222-222\) is collected, but/);
  await expectCount(page, 2);
  // The first answer gets lost, so the worker closes the dialog and types the code again. The
  // repeat must be reported as completed, not as already closed, and adds one to the count.
  backend.scriptResponse({path: '/checkIn/scan', drop: 'answer'});
  await typeVehicleCode(page, '333333');
  await page.getByTestId(Dialog.secondaryButton).click();
  await typeVehicleCode(page, '333333');
  await expectToast('Collection task completed (333-333)');
  await expectCount(page, 3);
  await typeVehicleCode(page, '999999');
  await expect(page.getByTestId(Dialog.title)).toHaveText('Vehicle not found (999-999)');
  await page.getByTestId(Dialog.secondaryButton).click();
  // Opening the screen again starts a new count, and vehicles that were unlocked earlier can be
  // unlocked once more.
  await openCheckOut();
  await expectCount(page, 0);

  // Type three codes faster than the server responds. The last one is a duplicate.
  backend.clearRequests();
  // The delay keeps the first request open while the other codes are typed. The duplicate must be
  // recognized although its first entry has no answer yet, so two requests are sent for three
  // codes.
  backend.scriptResponse({path: '/deploySession/checkOut', delayMs: 2000});
  for (const code of ['123456', '222222', '123456']) await typeVehicleCode(page, code);
  await expectCount(page, 2);
  await expectToast('The vehicle has been scanned and unlocked already.');
  await expectRequestBodies(
    backend,
    '/deploySession/checkOut',
    ['123-456', '222-222'].map(vehicle_uuid => ({vehicle_uuid, is_scanned: false})),
  );
});

for (const [item, title, path] of [
  ['checkIn', 'Check-in', '/checkIn/scan'],
  ['checkOut', 'Check out', '/deploySession/checkOut'],
] as const) {
  test(`${item}: queued codes are still sent after the worker leaves, and an error names the rejected vehicle`, async ({
    page,
    backend,
    openAs,
  }) => {
    backend.reset({scenario: 'vehicles-0'});
    const codes = ['123-456', '222-222', '333-333'];
    // The index starts at 0 and the vehicle ids at 1, so 123-456 gets id 1 and 333-333 gets id 3.
    backend.patchState({vehicles: Object.fromEntries(codes.map((uuid, id) => [id + 1, {uuid, state: 'collected'}]))});
    await openAs('contractor');
    const open = async (feature: 'checkIn' | 'checkOut' | 'collection') => {
      await openMenu(page);
      await page.getByTestId(MenuView.items[feature]).click();
    };
    await open(item);
    // The responses are used in this order. The first vehicle is answered after 8 seconds, which
    // leaves time to change screens, and the second one, 222-222, is refused.
    backend.scriptResponse({path, delayMs: 8000});
    backend.scriptResponse({path, reply: {code: 400, message: 'REFUSED'}});
    for (const code of codes) await typeVehicleCode(page, code.replace('-', ''));
    // Codes are sent one at a time, so the other two are still waiting when the worker leaves.
    expect(backend.getRequests(path)).toHaveLength(1);
    await open('collection');
    await expect(page.getByTestId(Dialog.title)).toHaveText(`${title} (222-222)`);
    // The third code goes out while the error dialog is still open, so one refusal doesn't hold up
    // the queue.
    expect(backend.getRequests(path)).toHaveLength(3);
    await page.getByTestId(Dialog.secondaryButton).click();
    // Coming back must not bring up the old error or send any code again.
    await open(item);
    await expectCount(page, 0);
    await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
    expect(backend.getRequests(path)).toHaveLength(3);
  });
}

test('the count of scanned vehicles is not lost when the phone switches to dark mode', async ({
  page,
  context,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend, {state: 'collected'});
  await setStoredTheme(context, 'system');
  await openAs('contractor');
  const open = async (item: string) => {
    await openMenu(page);
    await page.getByTestId(item).click();
  };
  await open(MenuView.items.checkIn);
  await typeVehicleCode(page, '123456');
  await expectCount(page, 1);

  // Counting starts after the app has loaded, so only reloads from here on are included.
  let loads = 0;
  page.on('load', () => (loads += 1));
  await page.emulateMedia({colorScheme: 'dark'});
  await backgroundAndResumeApp(page);
  await open(MenuView.items.checkOut);
  await expectCount(page, 0);
  // The app resumed in dark mode with one vehicle counted. A reload at that point would have lost
  // the count, so there must be none.
  expect(loads).toBe(0);
  await backgroundAndResumeApp(page);
  // The count on the open screen is now 0, so this resume may reload the app, and it must do so
  // once.
  await expect.poll(() => loads).toBe(1);
});
