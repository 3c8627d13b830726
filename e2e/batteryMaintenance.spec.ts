/*
 * Drives battery maintenance as a mechanic and as an electronic technician: batteries are scanned,
 * sent to charge, service, recycling or hold, and repaired with issues and spare parts. Each test
 * seeds batteries, enters through the menu, scans codes, and then compares the screen with the
 * recorded requests or the backend's state. To provoke a rejection, a test raises a battery's
 * `version` behind the app's back, so the `state_version` that the app sends is outdated. Such
 * patches and scripted replies have to be in place before the backend handles the request.
 */
import type {Page} from '@playwright/test';

import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies, getRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {pressBackButton} from './pressBackButton';
import {scanCode} from './scanCode';
import {swipe} from './swipe';

const {AppBarButton, BottomModal, Dialog, MenuView, RadioGroup} = $tid.components;
const {BatteryMaintenanceStartScreen: menu, BatteryElectronicScanScreen: technician} = $tid.screens;
const batteryStateApiPath = '/rentalBatteryInventory/batteryState';

const openBatteryMaintenance = async (page: Page) => {
  await openMenu(page);
  await page.getByTestId(MenuView.items.batteryMaintenance).click();
};
/**
 * Drags the sheet up until the button is visible. Retries, because the sheet ignores drags while it is still moving.
 */
const dragSheetUpUntilButtonVisible = (page: Page, button: string) =>
  expect(async () => {
    await swipe(page, [200, 830], [200, 200]);
    // `ratio: 1` asks for the whole button, because one that is partly below the screen edge would
    // otherwise count.
    await expect(page.getByRole('button', {name: button})).toBeInViewport({ratio: 1, timeout: 1000});
  }).toPass();
/**
 * The state is the element next to the id. The exact match keeps `2` from finding `20`, and
 * `last()` takes the final match if the id appears more than once.
 */
const getBatteryStateLabel = (page: Page, id: string) =>
  page.getByText(id, {exact: true}).last().locator('xpath=following-sibling::*');

test('a mechanic scans batteries, sends them to charge and sees which ones were rejected', async ({
  page,
  backend,
  openAs,
}) => {
  // Batteries without a `version` start at 1, as the request bodies below show. Battery 3 gets 5
  // to prove that the app sends each battery's own version.
  backend.patchState({
    batteries: {B7: {}, 20: {}, 3: {battery_state: {version: 5}}, 4: {battery_state: {state: 'lost'}}},
  });
  await openAs('mechanic');
  await openBatteryMaintenance(page);
  await expectAccessible(page);
  await page.getByTestId(menu.sendToChargeButton).click();

  await scanCode(page, 'unknown');
  await expect(page.getByTestId(Dialog.title)).toHaveText('Battery not found');
  await page.getByTestId(Dialog.secondaryButton).click();
  await scanCode(page, '4');
  await expect(page.getByTestId(Dialog.message)).toHaveText(
    'Battery 4 is Lost now. It cannot be changed to Charging state',
  );
  await page.getByTestId(Dialog.secondaryButton).click();
  // A faulty battery isn't added to the list but can be sent to service. The server rejects the first attempt, so the
  // app shows an error.
  await scanCode(page, '9101');
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Faulty battery detected');
  backend.patchState({batteries: {9101: {battery_state: {version: 9}}}});
  // The double click must still lead to one dialog: `toHaveText` with a single string fails if its
  // locator matches two elements.
  await page.getByTestId(BottomModal.primaryButton).dblclick();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Battery was not changed');
  await page.getByTestId(Dialog.secondaryButton).click();
  await scanCode(page, '9102');
  await page.getByTestId(BottomModal.primaryButton).click();
  // Polls the backend, because the state changes some time after the click.
  await expect.poll(() => backend.liveState.batteries[9102]!.battery_state.state).toBe('sent_to_service');
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);

  // Forgets the scans made so far, so that the comparison below sees the requests for this list
  // only.
  backend.clearRequests();
  await scanCode(page, 'B7');
  await expect(page.getByText('1 battery scanned')).toBeInViewport();
  // The code can also be a link. The app sends just its last part, `20`, as the expected bodies
  // show.
  await scanCode(page, 'https://host/q/20');
  await expect(page.getByText('2 batteries scanned')).toBeInViewport();
  await scanCode(page, '3');
  await expect(page.getByText('3 batteries scanned')).toBeInViewport();
  // Outlasts the three seconds in which the scanner ignores a repeated code. The second scan of
  // `20` therefore has to be turned down because the battery is already listed, and it must not
  // cause a fourth request.
  await page.waitForTimeout(3100);
  await scanCode(page, '20');
  await expectRequestBodies(
    backend,
    `${batteryStateApiPath}/getScannedBatteryState`,
    ['B7', '20', '3'].map(scanned_code => ({scanned_code})),
  );

  await dragSheetUpUntilButtonVisible(page, 'Send to charge');
  // Selects elements that are directly followed by "Collected", which are the battery ids. The
  // newest scan comes first.
  await expect(page.locator(':has(+ :text-is("Collected"))')).toHaveText(['3', '20', 'B7']);
  await expectAccessible(page);
  // Battery 20 moves from version 1 to 2 after its scan, while the app still sends 1. One battery
  // of three is rejected, hence "1/3" in the message.
  backend.patchState({batteries: {20: {battery_state: {version: 2}}}});
  await page.getByRole('button', {name: 'Send to charge'}).dblclick();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Some batteries were not changed');
  await expect(page.getByTestId(Dialog.message)).toContainText('1/3');
  await page.getByTestId(Dialog.secondaryButton).click();
  // The double click must produce one request. Its batteries have the order of the list and the
  // versions from the time of the scan.
  await expectRequestBodies(backend, `${batteryStateApiPath}/sendBatteriesToCharge`, [
    {
      batteries: [
        {battery_id: '3', state_version: 5},
        {battery_id: '20', state_version: 1},
        {battery_id: 'B7', state_version: 1},
      ],
    },
  ]);
  // After a partial failure, the accepted batteries show the new state and the rejected one keeps
  // its old state.
  await expect(getBatteryStateLabel(page, '3')).toHaveText('Charging');
  await expect(getBatteryStateLabel(page, '20')).toHaveText('Collected');
  await expect(getBatteryStateLabel(page, 'B7')).toHaveText('Charging');
  await page.getByRole('button', {name: 'Done'}).click();
  await expect(page.getByTestId(menu.sendToChargeButton)).toBeVisible();
});

test('an error names the rejected batteries if the worker has already left the screen', async ({
  page,
  backend,
  openAs,
}) => {
  backend.patchState({batteries: {20: {}, 21: {}, 22: {}}});
  await openAs('mechanic');
  await openBatteryMaintenance(page);
  // Returns right after the click, without waiting for the result. The counter text is chosen by
  // index, 0 for the first code and 1 for the second, so the helper handles at most two codes.
  const send = async (...codes: string[]) => {
    await page.getByTestId(menu.sendToChargeButton).click();
    for (const [index, code] of codes.entries()) {
      await scanCode(page, code);
      await expect(page.getByText(index ? '2 batteries scanned' : '1 battery scanned')).toBeInViewport();
    }
    await dragSheetUpUntilButtonVisible(page, 'Send to charge');
    await page.getByRole('button', {name: 'Send to charge'}).click();
  };
  // Holds back the first batch for twelve seconds. The version of 21, the return to the menu and
  // the whole second batch have to fit into this time.
  backend.scriptResponse({path: `${batteryStateApiPath}/sendBatteriesToCharge`, delayMs: 12_000});
  await send('20', '21');
  // Raised while the request is still held back, so 21 is rejected and 20 is accepted. The title
  // of the error then names 21 alone.
  backend.patchState({batteries: {21: {battery_state: {version: 9}}}});
  await page.goBack();
  // Send another battery while the first batch is still being processed. Its success must not hide the error from the
  // first batch.
  await send('22');
  await expect(getBatteryStateLabel(page, '22')).toHaveText('Charging');
  // An array with one entry also checks that there is exactly one dialog. The timeout has to be
  // longer than the delay of the first batch.
  await expect(page.getByTestId(Dialog.title)).toHaveText(['Send to charge (21)'], {timeout: 15_000});
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await expect(getBatteryStateLabel(page, '22')).toHaveText('Charging');
});

test('an electronic technician can scan the next battery before clearing the processed ones', async ({
  page,
  backend,
  openAs,
}) => {
  backend.patchState({batteries: {9: {is_battery_faulty: true}, 10: {}}});
  await openAs('electronic_technician');
  await openBatteryMaintenance(page);
  await page.getByTestId(technician.sendToRecycleSwitchButton).click();
  await scanCode(page, '9');
  await expect(page.getByText('1 battery scanned')).toBeInViewport();
  // Once a battery is in the list, the technician can't switch to the other action.
  await expect(page.getByTestId(technician.completeServiceSwitchButton)).toBeDisabled();
  await dragSheetUpUntilButtonVisible(page, 'Send to recycle');
  await page.getByRole('button', {name: 'Send to recycle'}).click();
  await expect(getBatteryStateLabel(page, '9')).toHaveText('Recycled');
  await expectRequestBodies(backend, `${batteryStateApiPath}/sendBatteriesToRecycled`, [
    {batteries: [{battery_id: '9', state_version: 1, reasons: []}]},
  ]);

  // The swipe pulls the sheet down before the next scan. Both steps are retried together, because
  // a scan alone can't succeed if the drag was ignored. The counter says 2, since the processed
  // battery 9 is still listed.
  await expect(async () => {
    await swipe(page, [200, 80], [200, 700]);
    await scanCode(page, '10');
    await expect(page.getByText('2 batteries scanned')).toBeVisible({timeout: 1000});
  }).toPass();
  // Compares the computed colors, so the test requires a visible difference between processed and
  // waiting batteries without fixing either color.
  const colorOf = (id: string) => getBatteryStateLabel(page, id).evaluate(element => getComputedStyle(element).color);
  expect(await colorOf('10')).not.toBe(await colorOf('9'));
  await dragSheetUpUntilButtonVisible(page, 'Done');
  // "Done" removes the processed battery 9 only. Battery 10 has to stay, still waiting for its
  // action.
  await page.getByRole('button', {name: 'Done'}).click();
  await expect(page.getByText('9', {exact: true})).toHaveCount(0);
  await expect(getBatteryStateLabel(page, '10')).toHaveText('Collected');
});

test('a mechanic inspects batteries and sends them to service or puts them on hold', async ({
  page,
  backend,
  openAs,
}) => {
  // Battery 5 has a code that differs from its id, so scanning `five` checks the lookup by code.
  backend.patchState({batteries: {5: {codes: ['five']}, 6: {}}});
  await openAs('mechanic');
  await openBatteryMaintenance(page);
  await page.getByTestId(menu.inspectBatteryButton).click();
  const sheetHandle = page.getByText('General info');

  // The lookup fails once. After the error is dismissed, the scanner must still accept another
  // battery.
  backend.scriptResponse({path: '/rentalBattery/triage', reply: {code: 500, message: 'DOWN'}});
  await scanCode(page, 'five');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
  await scanCode(page, '6');
  await expect(sheetHandle).toBeVisible();
  await expectAccessible(page);
  const action = (name: string) => page.getByRole('button', {name, exact: true});

  // The request succeeds, but the response lists the battery as rejected. The app shows an error and keeps the sheet
  // open, so the worker can retry.
  await action('Send to charge').click();
  backend.patchState({batteries: {6: {battery_state: {version: 9}}}});
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Battery was not changed');
  await page.getByTestId(Dialog.secondaryButton).click();
  await page.getByTestId(BottomModal.secondaryButton).click();
  // Version 2 is neither the scanned 1 nor the rejected 9. The service request further down
  // carries 2, so the app must have read the battery again after this patch.
  backend.patchState({batteries: {6: {battery_state: {version: 2}}}});

  await action('Send to recycle').click();
  await page.getByRole('checkbox', {name: 'Low voltage'}).click();
  backend.scriptResponse({path: `${batteryStateApiPath}/sendBatteriesToRecycled`, reply: {code: 500, message: 'DOWN'}});
  // The sheet behind the form has a button with the same name. `last()` picks the one in the form.
  await page.getByRole('button', {name: 'Send to recycle'}).last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(1);
  await page.getByTestId(Dialog.secondaryButton).click();
  await page.getByTestId(AppBarButton.actionButtonContainer).last().click();
  await expect(page.getByTestId(Dialog.view)).toHaveCount(0);

  // The list of issues hangs for 20 seconds. The short timeout on the next click makes sure that
  // the worker can leave the form without waiting for it. Opening the form again loads the list
  // normally.
  backend.scriptResponse({path: '/rentalBattery/getIssuesList', delayMs: 20_000});
  await action('Send to service').click();
  await page.getByTestId(AppBarButton.actionButtonContainer).last().click({timeout: 5000});
  await action('Send to service').click();
  const submit = page.getByRole('button', {name: 'Send to service'}).last();
  await expect(page.getByRole('checkbox', {name: 'Water damage'})).toBeVisible();
  // Nothing can be sent until at least one issue is chosen.
  await expect(submit).toBeDisabled();
  await page.getByRole('checkbox', {name: 'Water damage'}).click();
  await page.getByRole('checkbox', {name: 'Missing label'}).click();
  await page.getByPlaceholder('Leave a comment (optional)').fill('c');
  await submit.click();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Can you fix it locally?');
  // The form behind the question stays open with its values, so the next step can submit it again.
  expect(await pressBackButton(page), 'closes only the question').toBe(true);
  await submit.click();
  // The answer is inverted on its way to the server: "no" to fixing the battery locally becomes
  // `requires_external_service: true`.
  await page.getByTestId(`${RadioGroup.rowItem}.false`).click();
  await expectAccessible(page);
  await page.getByRole('button', {name: 'Select'}).dblclick();
  await expect(page.getByTestId(BottomModal.title).last()).toHaveText('Battery was sent');
  // The form has one comment field, and its text is repeated in each chosen issue.
  await expectRequestBodies(backend, `${batteryStateApiPath}/sendBatteriesToService`, [
    {
      batteries: [
        {
          battery_id: '6',
          state_version: 2,
          issues: ['water', 'missing_label'].map(type => ({type, comment: 'c'})),
          requires_external_service: true,
        },
      ],
    },
  ]);
  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(sheetHandle).toHaveCount(0);

  await scanCode(page, 'five');
  await action('Put on hold').click();
  await page.getByTestId(BottomModal.primaryButton).dblclick();
  await expect(page.getByText('Battery successfully sent to On hold state')).toBeVisible();
  await expect(sheetHandle).toHaveCount(0);
  // The double click on the confirmation must send one request.
  await expect.poll(() => backend.getRequests(`${batteryStateApiPath}/sendBatteriesOnHold`)).toHaveLength(1);
});

test('a mechanic repairs a battery, and all spare part counts are saved', async ({page, backend, openAs}) => {
  // `line` is a row of the report of used parts, `part` an entry of the stock. `fields` is spread
  // last, so it can override the default quantity, as it does for R.
  const line = (id: string, quantity: number) => ({
    item_id: id,
    item_name: id,
    item_code: 'c',
    item_tag: 't',
    quantity,
  });
  const part = (id: string, fields: object) => ({id, name: id, code: 'c', tag: 't', quantity: 10, ...fields});
  backend.reset({
    scenario: 'all-features',
    state: {
      batteries: {
        7: {
          codes: ['seven'],
          battery_state: {state: 'sent_to_service'},
          battery_issues: ['water', 'missing_label'].map((type, id) => ({id, type, created: 1, battery_id: '7'})),
          used_spare_part_report: {items: [line('P', 1), line('Q', 1)]},
        } as object,
      },
      battery_spare_parts: {P: part('P', {max_repair_usage: 4}), Q: part('Q', {}), R: part('R', {quantity: undefined})},
    },
  });
  const logs = () => getRequestBodies(backend, '/service/battery/usedSparePartReport/log');
  const button = (name: string) => page.getByRole('button', {name, exact: true});
  await openAs('mechanic');
  await openBatteryMaintenance(page);
  await page.getByTestId(menu.repairBatteryButton).click();
  await scanCode(page, 'seven');
  await button('Start repair').dblclick();
  // The buttons are told apart by position, so P has to stay before Q in the report.
  const [plusP, plusQ] = [button('Plus').nth(0), button('Plus').nth(1)];
  await expect(plusQ).toBeVisible();
  await expectAccessible(page);

  // A double click must resolve this issue and leave the other one alone, so one checkbox remains.
  await page.getByRole('checkbox', {name: 'Water damage'}).dblclick();
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await button('Add issue').click();
  await page.getByRole('checkbox', {name: 'Overhaul'}).click();
  // The card behind the form shows the same issue, and `last()` picks the box in the form.
  // Unticking it rejects the issue, while ticking "Overhaul" reports a new one. One box stays
  // ticked, hence "Submit (1)".
  await page.getByRole('checkbox', {name: 'Missing label'}).last().click();
  await button('Submit (1)').click();
  await button('Done').click();
  await expect(page.getByRole('checkbox', {name: 'Overhaul'})).toBeVisible();
  await expectRequestBodies(backend, '/service/battery/issue/inspect', [
    {battery_id: '7', reported_issue_types: ['overhaul'], rejected_issue_types: ['missing_label']},
  ]);

  // Three quick clicks raise P from 1 to 4 and are saved in one request, which carries the new
  // total and not the increase. 4 is also `max_repair_usage`, so the button is then disabled.
  await plusP.click({clickCount: 3});
  await expect.poll(logs).toEqual([{battery_id: '7', items: [line('P', 4)]}]);
  await expect(plusP).toBeDisabled();

  const logPath = '/service/battery/usedSparePartReport/log';
  backend.scriptResponse({path: logPath, reply: {code: 500, message: 'DOWN'}});
  await plusQ.click();
  // The new count of Q appears although saving it fails. Once the error is dismissed, the count
  // goes back to 1.
  await expect(page.getByRole('heading', {name: '2', exact: true})).toBeVisible();
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByRole('heading', {name: '2', exact: true})).toHaveCount(0);

  await button('Add used spare part').click();
  await expect(button('Submit')).toBeDisabled();
  await expect(button('Plus').last()).toBeDisabled();
  await page.getByTestId(AppBarButton.actionButtonContainer).last().click();

  // End the repair while a spare part count is still being saved.
  await expect(plusQ).toBeVisible();
  // Leaves only the requests of the next two clicks for the check of their order.
  backend.clearRequests();
  backend.scriptResponse({path: logPath, delayMs: 2000});
  await plusQ.click();
  await button('End repair').dblclick();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Battery repair completed');
  const requestPaths = backend.getRequests().map(({path}) => path);
  // The pending count has to be sent before the repair ends, and the double click must end the
  // repair once.
  expect(requestPaths.filter(path => path.startsWith('/service/'))).toEqual([logPath, '/service/battery/toCollected']);
  // The stock drops by the totals in the report, including the parts that were already logged at
  // the start: 10 - 4 = 6 for P and 10 - 2 = 8 for Q.
  await expect.poll(() => backend.liveState.battery_spare_parts).toMatchObject({P: {quantity: 6}, Q: {quantity: 8}});
  await button('Done').click();
  await expect(page.getByText('Scan battery to display its details and issues')).toBeVisible();

  // Repair the same battery again. The message about the completed repair must not reappear.
  backend.patchState({
    batteries: {
      7: {
        battery_state: {state: 'being_serviced'},
        battery_issues: ['water', 'missing_label'].map((type, id) => ({id, type, created: 1, battery_id: '7'})),
      } as object,
    },
  });
  await expect(async () => {
    // The scanner ignores the code of the last battery for three seconds, so retry.
    await scanCode(page, 'seven');
    await expect(button('End repair')).toBeVisible({timeout: 4000});
  }).toPass();
  await expect(page.getByTestId(BottomModal.view)).toHaveCount(0);
  const resolvePath = '/service/battery/issue/resolve';
  // Applies to the first of the two requests. "Water damage" is refused after eight seconds, while
  // "Missing label" is resolved in the meantime, so the two don't wait for each other.
  backend.scriptResponse({path: resolvePath, delayMs: 8000, reply: {code: 400, message: 'REFUSED'}});
  // With gloves, workers press for half a second or longer.
  await page.getByRole('checkbox', {name: 'Water damage'}).click({delay: 700});
  await page.getByRole('checkbox', {name: 'Missing label'}).dblclick();
  await expect(page.getByRole('checkbox')).toHaveCount(1);
  await expect(page.getByRole('checkbox', {name: 'Water damage'})).toBeChecked();
  // One request per issue: neither the long press nor the double click sends another.
  expect(backend.getRequests(resolvePath)).toHaveLength(2);
  await expect(page.getByTestId(Dialog.title)).toHaveText('Issues (7, Water damage)');
});

test('if the response to starting a repair is lost, the card reloads once the error is dismissed', async ({
  page,
  backend,
  openAs,
}) => {
  // Seeds the battery, and later plays the server's part of the story by changing the state behind
  // the app.
  const setState = (state: 'sent_to_service' | 'being_serviced') =>
    backend.patchState({batteries: {7: {codes: ['seven'], battery_state: {state}}}});
  backend.reset({scenario: 'all-features'});
  setState('sent_to_service');
  await openAs('mechanic');
  await openBatteryMaintenance(page);
  await page.getByTestId(menu.repairBatteryButton).click();
  await scanCode(page, 'seven');
  backend.scriptResponse({path: '/service/battery/toBeingServiced', drop: true});
  await page.getByRole('button', {name: 'Start repair'}).click();
  await expect(page.getByTestId(Dialog.message)).toBeVisible();
  // Makes the backend look as if the repair had started, although the app got no answer. This has
  // to happen before the error is dismissed, because that triggers the reload.
  setState('being_serviced');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(page.getByRole('button', {name: 'End repair'})).toBeVisible();
});

test('spare parts logged on the card, on the separate screen and by other mechanics add up', async ({
  page,
  backend,
  openAs,
}) => {
  const used = {item_id: 'P', item_name: 'P', item_code: 'c', item_tag: 't', quantity: 1};
  backend.reset({
    scenario: 'all-features',
    state: {
      batteries: {
        7: {
          codes: ['seven'],
          battery_state: {state: 'being_serviced'},
          used_spare_part_report: {items: [used]},
        } as object,
      },
      battery_spare_parts: {P: {id: 'P', name: 'P', code: 'c', tag: 't', quantity: 10}},
    },
  });
  const path = '/service/battery/usedSparePartReport/log';
  // Keeps the first save pending while the same part is added on the separate screen.
  backend.scriptResponse({path, delayMs: 4000});
  await openAs('mechanic');
  await openBatteryMaintenance(page);
  await page.getByTestId(menu.repairBatteryButton).click();
  await scanCode(page, 'seven');
  // The card and the separate screen have buttons with equal names, so this takes the last visible
  // one.
  const button = (name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
  await button('Plus').click();
  await button('Add used spare part').click();
  await button('Plus').click();
  await button('Submit').click();
  // The part starts at 1. The card saves 2, and the separate screen has to build on that count
  // even though it isn't confirmed yet, which gives 3 and not another 2.
  await expectRequestBodies(
    backend,
    path,
    [2, 3].map(quantity => ({battery_id: '7', items: [{...used, quantity}]})),
  );

  // Another mechanic logs more of the same part while the app is in the background. Pressing "Plus" must then increase
  // the new count, not the old one.
  await expect(button('Add used spare part')).toBeVisible();
  backend.patchState({batteries: {7: {used_spare_part_report: {items: [{...used, quantity: 6}]}} as object}});
  // Slows down the reload after the app resumes, so "Plus" is pressed while the old count of 3 may
  // still be shown. The result must be 6 + 1 = 7, not 3 + 1 = 4.
  backend.scriptResponse({path: '/service/battery/usedSparePartReport/getOpen', delayMs: 2000});
  await backgroundAndResumeApp(page);
  await button('Plus').click();
  await expect
    .poll(() => getRequestBodies(backend, path).at(-1))
    .toEqual({battery_id: '7', items: [{...used, quantity: 7}]});
});
