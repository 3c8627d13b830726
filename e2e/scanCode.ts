import type {Page} from '@playwright/test';

/** Simulates a scan. In development builds, the scanner has a text field for codes below the camera view. */
export async function scanCode(page: Page, code: string): Promise<void> {
  const field = page.getByTestId($tid.components.Camera.barCodeInput).filter({visible: true}).last();
  // The field is covered until the scanner is ready. `click` waits for that, but `fill` doesn't.
  await field.click();
  await field.fill(code);
  await field.press('Enter');
}
