/*
 * Checks that a spare part is booked once when the backend handles the app's log request but the
 * answer is lost. Used, missing and battery parts are combined with the card or a separate screen,
 * and each place is tested with the following reload answered and cut. Such a test starts at a
 * count of 1, presses Plus and must end at 2 on the page and in the logged bodies. Answers are
 * scripted on the backend before the click that uses them up.
 */
import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {bodiesOf} from './expectSent';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openRepairCard} from './openRepairCard';
import {pressBeneath} from './pressBeneath';
import {readCode} from './readCode';
import {seeVehicle} from './seeVehicle';
import {wakeApp} from './wakeApp';

const {Dialog, MenuView} = $tid.components;

const part = {id: 'P', code: 'c', name: 'Grip', tag: 'Handlebar', quantity: 10};
const report = {items: [{item_id: 'P', item_code: 'c', item_name: 'Grip', item_tag: 'Handlebar', quantity: 1}]};

/**
 * A screen may lie on top of the card, so the last visible match is taken. Playwright applies
 * `exact` only to string names; a pattern such as /^Log used/ also matches a longer label.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
/**
 * The count is found as the element right after the Minus button, so a change to that layout
 * breaks the count checks.
 */
const count = (page: Page) => button(page, 'Minus').locator('xpath=following-sibling::*[1]');

const vehicleParts = (field: 'used_spare_part_report' | 'missing_spare_part_report', log: string, reload: string) => ({
  log,
  reload,
  prepare(backend: DevControls) {
    backend.reset({scenario: 'vehicles-0'});
    seeVehicle(backend, {state: 'being_serviced', [field]: report});
    // A part that lies in stock is not taken for missing.
    const quantity = field === 'used_spare_part_report' ? 10 : 0;
    backend.patch({spare_parts: {es_max_swappable: [{...part, quantity}]}});
  },
  openCard: openRepairCard,
  // Reads the backend's state, not the page, and gives undefined while the vehicle has no report.
  getStored: (backend: DevControls) => backend.live.vehicles[11]![field]?.items[0]?.quantity,
});
const used = vehicleParts(
  'used_spare_part_report',
  '/service/usedSparePartReport/log',
  '/service/usedSparePartReport/getOpen',
);
const missing = vehicleParts(
  'missing_spare_part_report',
  '/service/missingSparePartReport/log',
  '/service/getVehicleState',
);
const battery: typeof used = {
  log: '/service/battery/usedSparePartReport/log',
  reload: '/service/battery/usedSparePartReport/getOpen',
  prepare(backend) {
    // The code must be the one that openCard reads below, and the report starts the count at 1.
    const inRepair = {codes: ['seven'], battery_state: {state: 'being_serviced'}, used_spare_part_report: report};
    backend.reset({
      scenario: 'all-features',
      state: {batteries: {7: inRepair as object}, battery_spare_parts: {P: part}},
    });
  },
  async openCard(page) {
    await openMenu(page);
    await page.getByTestId(MenuView.items.batteryMaintenance).click();
    await page.getByTestId($tid.screens.BatteryMaintenanceStartScreen.repairBatteryButton).click();
    await readCode(page, 'seven');
  },
  getStored: backend => backend.live.batteries[7]!.used_spare_part_report?.items[0]?.quantity,
};

interface Place {
  name: string;
  parts: typeof used;
  /** What leads from the card to a screen for many parts, and its button. */
  screen?: {open: (page: Page) => Promise<void>; submit: string | RegExp};
}

/**
 * A vehicle's card shows this text more than once: the first leads to the used parts, the last to
 * the missing ones.
 */
const search = (page: Page) => page.getByText('Search by name or ID');
const places: Place[] = [
  {name: "a vehicle's card, used parts", parts: used},
  {name: "a vehicle's card, missing parts", parts: missing},
  {name: "a battery's card", parts: battery},
  {name: 'many used parts', parts: used, screen: {open: page => search(page).first().click(), submit: /^Log used/}},
  {
    name: 'many missing parts',
    parts: missing,
    screen: {open: page => search(page).last().click(), submit: /^Log missing/},
  },
  {
    name: 'more parts of a battery',
    parts: battery,
    screen: {open: page => button(page, 'Add used spare part').click(), submit: 'Submit'},
  },
];

for (const {name, parts, screen} of places) {
  for (const isCut of [false, true]) {
    test(`${name}: a part whose answer was lost is booked once, with the reload ${isCut ? 'cut' : 'answered'}`, async ({
      page,
      backend,
      openAs,
    }) => {
      const countReloads = () => backend.requests(parts.reload).length;
      const dismiss = () => page.getByTestId(Dialog.secondaryButton).last().click();
      parts.prepare(backend);
      await openAs('mechanic');
      await parts.openCard(page);
      await expect(count(page)).toHaveText('1');
      // Requests from opening the card must have ended, or one of them could use up a scripted
      // loss or raise the reload count later.
      await page.waitForLoadState('networkidle');
      if (screen) {
        await screen.open(page);
        await expect(button(page, screen.submit)).toBeDisabled();
      } else {
        // With old counts a press goes out as a difference.
        const before = countReloads();
        backend.answers({path: parts.reload, drop: true});
        await wakeApp(page);
        await expect.poll(countReloads).toBe(before + 1);
      }

      // Many missing parts are logged twice, at first to have them checked.
      if (screen && parts === missing) backend.answers({path: parts.log, delayMs: 1});
      // The backend still handles the request, which is why it holds 2 below although the app
      // reports a failure.
      backend.answers({path: parts.log, drop: 'answer'});
      await button(page, 'Plus').click();
      if (screen) await button(page, screen.submit).click();
      await expect(page.getByTestId(Dialog.view).last()).toBeVisible();
      expect(parts.getStored(backend)).toBe(2);
      // Dismissing the dialog starts the reload, so its loss has to be scripted before that.
      if (isCut) backend.answers({path: parts.reload, drop: true});
      await dismiss();

      if (isCut) {
        await expect(page.getByTestId(Dialog.title)).toHaveText(['Could not reload the counts']);
        await dismiss();
        const sent = backend.requests(parts.log).length;
        // The screen keeps the entered 2, while the card falls back to the 1 it had loaded. Plus
        // then repeats the step from 1 to 2 on the card, and the result must not become 3.
        await expect(count(page)).toHaveText(screen ? '2' : '1');
        await button(page, screen?.submit ?? 'Plus').click();
        await expect.poll(() => backend.requests(parts.log).length).toBeGreaterThan(sent);
      } else if (screen) {
        // Nothing is left to send.
        await expect(count(page)).toHaveText('2');
        await expect(button(page, screen.submit)).toBeDisabled();
        await page.goBack();
      }
      if (screen) await expect(button(page, screen.submit)).toHaveCount(0);
      await expect(count(page)).toHaveText('2');
      await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
      for (const body of bodiesOf(backend, parts.log)) expect(body).toMatchObject({items: [{quantity: 2}]});
    });
  }
}

test('nothing can be counted while more parts of a battery are on their way', async ({page, backend, openAs}) => {
  battery.prepare(backend);
  await openAs('mechanic');
  await battery.openCard(page);
  await button(page, 'Add used spare part').click();
  await button(page, 'Plus').click();
  backend.answers({path: battery.log, delayMs: 1000, reply: {code: 500, message: 'DOWN'}});
  await button(page, 'Submit').click();
  // The error is held back for a second, and this press falls into that time. Had it counted, the
  // last check would find 3.
  await pressBeneath(page, button(page, 'Plus'));
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(button(page, 'Submit')).toBeEnabled();
  await expect(count(page)).toHaveText('2');
});
