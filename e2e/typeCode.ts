import type {Page} from '@playwright/test';

const {VehicleActionButton, QrScannerBase} = $tid.components;

/** Selects a vehicle on the collection map by its typed code. */
export async function typeCode(page: Page, code: string) {
  await page.getByTestId(VehicleActionButton.scanButton).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).fill(code);
}
