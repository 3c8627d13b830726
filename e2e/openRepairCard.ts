import {expect, type Page} from '@playwright/test';

import {openMenu} from './openMenu';
import {typeVehicleCode} from './typeVehicleCode';

export async function openWorkshop(page: Page): Promise<void> {
  await openMenu(page);
  await page.getByTestId($tid.components.MenuView.items.repair).click();
}

/** Opens the repair card of vehicle 123-456. */
export async function openRepairCard(page: Page): Promise<void> {
  await openWorkshop(page);
  await page.getByTestId($tid.screens.RepairStartScreen.repairVehicleSection).click();
  await typeVehicleCode(page, '123456');
  await expect(page.getByTestId($tid.components.AppBarButton.title).filter({hasText: '123-456'})).toBeVisible();
}
