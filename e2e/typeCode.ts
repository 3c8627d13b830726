import {expect, type Page} from '@playwright/test';

const {VehicleActionButton, QrScannerBase} = $tid.components;

/** Selects a vehicle on the map by its typed code. */
export async function typeCode(page: Page, code: string) {
  // A sheet on its way out covers the button, and a click that is tried again would scroll it back in.
  await expect(page.getByTestId($tid.components.BottomSheet.handle).first()).not.toBeInViewport();
  await page.getByTestId(VehicleActionButton.scanButton).filter({visible: true}).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).click();
  await page.getByTestId(QrScannerBase.vehicleIdentifierInputButton).fill(code);
}
