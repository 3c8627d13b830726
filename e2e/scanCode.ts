import type {Frame, Page} from '@playwright/test';

/**
 * Simulates a scan. Types the code into the text field in the camera view, which the app shows in the browser when it
 * uses a local backend.
 */
export async function scanCode(page: Page | Frame, code: string): Promise<void> {
  const field = page.getByTestId($tid.components.Camera.barCodeInput).filter({visible: true}).last();
  // The field is covered until the scanner is ready. `click` waits for that, but `fill` doesn't.
  await field.click();
  await field.fill(code);
  await field.press('Enter');
}
