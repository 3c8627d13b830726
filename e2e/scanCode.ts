import type {Page} from '@playwright/test';

/** Simulates a scan. In a browser without a camera, the scanner shows a text field for the code instead. */
export async function scanCode(page: Page, code: string): Promise<void> {
  const field = page.getByTestId($tid.components.Camera.barCodeInput).filter({visible: true}).last();
  // Click the field first. `click` waits until the scanner is ready, because the field is covered until then.
  await field.click();
  await field.fill(code);
  await field.press('Enter');
}
