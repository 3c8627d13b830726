import {expect, type Page} from '@playwright/test';

const {VehicleActionButton, QrScannerBase} = $tid.components;

/** Types a vehicle's code into the scanner, which must already be open. */
export async function typeVehicleCode(page: Page, code: string): Promise<void> {
  const input = page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).filter({visible: true});
  await input.click();
  await input.fill(code);
}

/** Selects a vehicle on the map by typing its code into the scanner. */
export async function selectVehicleByCode(page: Page, code: string): Promise<void> {
  // Wait until no sheet covers the button. If `click` had to retry while a sheet is closing, the browser would scroll
  // the sheet back into view.
  await expect(page.getByTestId($tid.components.BottomSheet.handle).first()).not.toBeInViewport();
  await page.getByTestId(VehicleActionButton.scanButton).filter({visible: true}).click();
  await typeVehicleCode(page, code);
}
