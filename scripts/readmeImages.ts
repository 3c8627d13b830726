import '../src/components/testIds/globalTestIds';
import '../src/i18n/globalMessageIds';

import {writeFile} from 'node:fs/promises';
import path from 'node:path';

import {expect, type Page} from '@playwright/test';

import {openAppAs} from '../e2e/openAppAs';
import {openMenu} from '../e2e/openMenu';
import {openWorkshop} from '../e2e/openRepairCard';
import {typeVehicleCode} from '../e2e/typeVehicleCode';
import {waitForWorkerOnMap} from '../e2e/waitForWorkerOnMap';
import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {buildApp, projectRoot} from './buildApp';
import {withAppPage} from './withAppPage';

const {MenuView} = $tid.components;

/** Scrolls with the mouse wheel. On a map, positive values zoom out. */
async function scrollWheel(page: Page, wheelDelta: number): Promise<void> {
  // Wait until the screen has opened and the map has stopped moving. The wheel has no effect before that, or interrupts
  // the movement.
  await page.waitForTimeout(3000);
  await page.mouse.move(206, 400);
  await page.mouse.wheel(0, wheelDelta);
}

/** Opens the screens for the README's images, starting from the first screen after the login. Keyed by file name. */
const screens: Record<string, {role: ChargerType; open: (page: Page) => Promise<void>}> = {
  collection: {
    role: ChargerType.CONTRACTOR,
    async open(page) {
      await waitForWorkerOnMap(page);
      // Select the vehicle next to the worker.
      await page.mouse.click(146, 404);
      await expect(page.getByTestId($tid.components.VehicleDetailsView.view)).toBeVisible();
      await scrollWheel(page, 1200);
    },
  },
  deployment: {
    role: ChargerType.CONTRACTOR,
    async open(page) {
      await openMenu(page);
      await page.getByTestId(MenuView.items.deployment).click();
      await waitForWorkerOnMap(page);
      // Select the spot where the worker is.
      await page.mouse.click(206, 430);
      await expect(page.getByText('to deploy', {exact: true})).toBeVisible();
    },
  },
  repair: {
    role: ChargerType.MECHANIC,
    async open(page) {
      await openWorkshop(page);
      await page.getByTestId($tid.screens.RepairStartScreen.repairVehicleSection).click();
      await typeVehicleCode(page, '700005');
      await expect(page.getByText('Reported issues')).toBeVisible();
      await scrollWheel(page, 600);
      await expect(page.getByText('Used spare parts')).toBeInViewport();
    },
  },
  areas: {
    role: ChargerType.WAREHOUSE_MANAGER,
    async open(page) {
      await openMenu(page);
      await page.getByTestId(MenuView.items.responsibilityAreas).click();
      await scrollWheel(page, -400);
    },
  },
};

/** Retakes the screenshots in the README. */
async function takeReadmeImages(): Promise<void> {
  buildApp('web');
  for (const [name, {role, open}] of Object.entries(screens)) {
    await withAppPage({scenario: 'all-features', deviceScaleFactor: 2}, async (page, backend) => {
      backend.patchState({charger_flags_with_auth: {bugReporter: {is_bug_button_enabled: false}}});
      await openAppAs(page, backend, role);
      await open(page);
      // Wait until all animations have ended.
      await page.waitForTimeout(3000);
      // Playwright can't save WebP images, so use the browser's own protocol. It measures the screen in CSS pixels, and
      // `scale` restores the full resolution.
      const session = await page.context().newCDPSession(page);
      const {data} = await session.send('Page.captureScreenshot', {
        format: 'webp',
        quality: 80,
        clip: {x: 0, y: 0, width: 412, height: 892, scale: 2},
      });
      await writeFile(path.join(projectRoot, `docs/images/${name}.webp`), data, 'base64');
    });
  }
}

void takeReadmeImages();
