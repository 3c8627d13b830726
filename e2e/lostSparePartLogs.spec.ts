/*
 * Tests what the app does when the backend saves spare parts but the response never arrives. A
 * case bundles the request paths with functions that seed the backend, open the card and read the
 * saved count, and some cases add a separate screen. The loop loses a response, then lets the
 * reload succeed or fail, and compares the page, the saved count and the request bodies. Two more
 * tests cover a lost stock check and a press on Plus during a slow, failing request.
 */
import type {Page} from '@playwright/test';

import type {DevControls} from '../devBackend/DevControls';
import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {clickAtCenter} from './clickAtCenter';
import {getRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {openRepairCard} from './openRepairCard';
import {scanCode} from './scanCode';
import {upsertTestVehicle} from './upsertTestVehicle';

const {Dialog, MenuView} = $tid.components;

const sampleSparePart = {id: 'P', code: 'c', name: 'Grip', tag: 'Handlebar', quantity: 10};
const sampleSparePartReport = {
  items: [{item_id: 'P', item_code: 'c', item_name: 'Grip', item_tag: 'Handlebar', quantity: 1}],
};

/**
 * Takes the last visible match, since a card may stay in the page beneath the screen opened from
 * it. `exact` has no effect if the name is a regular expression.
 */
const getVisibleButton = (page: Page, name: string | RegExp) =>
  page.getByRole('button', {name, exact: true}).filter({visible: true}).last();
const getPartCountLabel = (page: Page) => getVisibleButton(page, 'Minus').locator('xpath=following-sibling::*[1]');

/**
 * Builds the case for one of a vehicle's two reports. `field` selects the report that prepare
 * seeds and getStored reads, so both must use the same one.
 */
const createVehiclePartsCase = (
  field: 'used_spare_part_report' | 'missing_spare_part_report',
  log: string,
  reload: string,
) => ({
  log,
  reload,
  prepare(backend: DevControls) {
    backend.reset({scenario: 'vehicles-0'});
    upsertTestVehicle(backend, {state: 'being_serviced', [field]: sampleSparePartReport});
    // The app warns if a missing part is in stock, so set the stock to 0.
    const quantity = field === 'used_spare_part_report' ? 10 : 0;
    backend.patchState({spare_parts: {es_max_swappable: [{...sampleSparePart, quantity}]}});
  },
  openCard: openRepairCard,
  // 11 has to be the ID of the vehicle that prepare writes through upsertTestVehicle. Without a
  // report the result is undefined, not 0.
  getStored: (backend: DevControls) => backend.liveState.vehicles[11]![field]?.items[0]?.quantity,
});
const usedVehiclePartsCase = createVehiclePartsCase(
  'used_spare_part_report',
  '/service/usedSparePartReport/log',
  '/service/usedSparePartReport/getOpen',
);
const missingVehiclePartsCase = createVehiclePartsCase(
  'missing_spare_part_report',
  '/service/missingSparePartReport/log',
  '/service/getVehicleState',
);
const usedBatteryPartsCase: typeof usedVehiclePartsCase = {
  log: '/service/battery/usedSparePartReport/log',
  reload: '/service/battery/usedSparePartReport/getOpen',
  prepare(backend) {
    // The code matches the one scanned in openCard, and the seeded quantity gives the 1 that the
    // tests expect to see first.
    const inRepair = {
      codes: ['seven'],
      battery_state: {state: 'being_serviced'},
      used_spare_part_report: sampleSparePartReport,
    };
    backend.reset({
      scenario: 'all-features',
      state: {batteries: {7: inRepair as object}, battery_spare_parts: {P: sampleSparePart}},
    });
  },
  async openCard(page) {
    await openMenu(page);
    await page.getByTestId(MenuView.items.batteryMaintenance).click();
    await page.getByTestId($tid.screens.BatteryMaintenanceStartScreen.repairBatteryButton).click();
    await scanCode(page, 'seven');
  },
  getStored: backend => backend.liveState.batteries[7]!.used_spare_part_report?.items[0]?.quantity,
};

interface SparePartLogCase {
  name: string;
  parts: typeof usedVehiclePartsCase;
  /**
   * Set if the parts are counted on a separate screen. Contains a function that opens this screen from the card, and
   * the name of its submit button.
   */
  screen?: {open: (page: Page) => Promise<void>; submit: string | RegExp};
}

const getPartSearchField = (page: Page) => page.getByText('Search by name or ID');
const sparePartLogCases: SparePartLogCase[] = [
  {name: "used parts on a vehicle's card", parts: usedVehiclePartsCase},
  {name: "missing parts on a vehicle's card", parts: missingVehiclePartsCase},
  {name: "used parts on a battery's card", parts: usedBatteryPartsCase},
  {
    name: 'used parts on their own screen',
    parts: usedVehiclePartsCase,
    screen: {open: page => getPartSearchField(page).first().click(), submit: /^Log used/},
  },
  {
    name: 'missing parts on their own screen',
    parts: missingVehiclePartsCase,
    screen: {open: page => getPartSearchField(page).last().click(), submit: /^Log missing/},
  },
  {
    name: 'used parts of a battery on their own screen',
    parts: usedBatteryPartsCase,
    screen: {open: page => getVisibleButton(page, 'Add used spare part').click(), submit: 'Submit'},
  },
];

for (const {name, parts, screen} of sparePartLogCases) {
  for (const isReloadLost of [false, true]) {
    test(`${name}: logged once if the response is lost and the reload ${isReloadLost ? 'fails' : 'succeeds'}`, async ({
      page,
      backend,
      openAs,
    }) => {
      const countReloads = () => backend.getRequests(parts.reload).length;
      const dismiss = () => page.getByTestId(Dialog.secondaryButton).last().click();
      parts.prepare(backend);
      await openAs('mechanic');
      await parts.openCard(page);
      await expect(getPartCountLabel(page)).toHaveText('1');
      await page.waitForLoadState('networkidle');
      if (screen) {
        await screen.open(page);
        await expect(getVisibleButton(page, screen.submit)).toBeDisabled();
      } else {
        // Make a reload fail, so that the counts on the card may be outdated. In this case, the app must add the
        // worker's change to the server's current count.
        const before = countReloads();
        backend.scriptResponse({path: parts.reload, drop: true});
        await backgroundAndResumeApp(page);
        // If Plus were clicked before the failing reload was sent, the counts on the card would
        // not be outdated yet.
        await expect.poll(countReloads).toBe(before + 1);
      }

      // The screen for missing parts sends two requests. Both log the parts, and the first one also checks the stock.
      // Let the first one succeed, and lose only the second response.
      if (screen && parts === missingVehiclePartsCase) backend.scriptResponse({path: parts.log, delayMs: 1});
      backend.scriptResponse({path: parts.log, drop: 'answer'});
      await getVisibleButton(page, 'Plus').click();
      if (screen) await getVisibleButton(page, screen.submit).click();
      await expect(page.getByTestId(Dialog.view).last()).toBeVisible();
      // This needs no polling: the dialog appears after the response was lost, and by then the
      // backend has saved 1 + 1 = 2.
      expect(parts.getStored(backend)).toBe(2);
      if (isReloadLost) backend.scriptResponse({path: parts.reload, drop: true});
      await dismiss();

      if (isReloadLost) {
        // The array requires exactly one dialog title, so the first error must be gone when this
        // one shows.
        await expect(page.getByTestId(Dialog.title)).toHaveText(['Could not reload the counts']);
        await dismiss();
        const sent = backend.getRequests(parts.log).length;
        // The screen still shows the 2 that was entered, so submitting again is enough. The card
        // shows the last count it loaded, 1, so the worker has to press Plus again.
        await expect(getPartCountLabel(page)).toHaveText(screen ? '2' : '1');
        await getVisibleButton(page, screen?.submit ?? 'Plus').click();
        await expect.poll(() => backend.getRequests(parts.log).length).toBeGreaterThan(sent);
      } else if (screen) {
        // The count has already been saved, so there is nothing left to submit.
        await expect(getPartCountLabel(page)).toHaveText('2');
        await expect(getVisibleButton(page, screen.submit)).toBeDisabled();
        await page.goBack();
      }
      if (screen) await expect(getVisibleButton(page, screen.submit)).toHaveCount(0);
      await expect(getPartCountLabel(page)).toHaveText('2');
      await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
      // Each body must carry the total, not the change. On a card whose reload failed, the second
      // Plus starts from a displayed 1 and a saved 2, and a body with 3 would log the part twice.
      for (const body of getRequestBodies(backend, parts.log)) expect(body).toMatchObject({items: [{quantity: 2}]});
    });
  }
}

test('if the stock check saves missing parts but its response is lost, going back shows the saved count', async ({
  page,
  backend,
  openAs,
}) => {
  const {prepare, openCard, log, getStored} = missingVehiclePartsCase;
  // Playwright looks a locator up again at each use, so it can be created before the screen is
  // open.
  const submit = getVisibleButton(page, /^Log missing/);
  prepare(backend);
  await openAs('mechanic');
  await openCard(page);
  await getPartSearchField(page).last().click();
  await getVisibleButton(page, 'Plus').click();
  // Just one response is scripted here, so the loss hits the first request, which also checks the
  // stock.
  backend.scriptResponse({path: log, drop: 'answer'});
  await submit.click();
  await page.getByTestId(Dialog.secondaryButton).click();
  // The saved count and the displayed one are both 2, so the button stays disabled until Minus
  // makes a difference.
  await expect(submit).toBeDisabled();
  await expect(getPartCountLabel(page)).toHaveText('2');
  expect(getStored(backend)).toBe(2);
  await getVisibleButton(page, 'Minus').click();
  await submit.click();
  // Polled because the click returns before the backend has handled the request.
  await expect.poll(() => getStored(backend)).toBe(1);
});

test('spare part counts of a battery cannot be changed while they are being saved', async ({page, backend, openAs}) => {
  usedBatteryPartsCase.prepare(backend);
  await openAs('mechanic');
  await usedBatteryPartsCase.openCard(page);
  await getVisibleButton(page, 'Add used spare part').click();
  await getVisibleButton(page, 'Plus').click();
  // The delay leaves a second in which to press Plus during the request. The request then fails,
  // so the 2 must still be there, ready to be submitted again.
  backend.scriptResponse({path: usedBatteryPartsCase.log, delayMs: 1000, reply: {code: 500, message: 'DOWN'}});
  await getVisibleButton(page, 'Submit').click();
  await clickAtCenter(page, getVisibleButton(page, 'Plus'));
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(getVisibleButton(page, 'Submit')).toBeEnabled();
  await expect(getPartCountLabel(page)).toHaveText('2');
});
