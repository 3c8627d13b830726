import type {Page} from '@playwright/test';

/** Holds a code before the camera; a browser without one has a field in its place. */
export async function scanCode(page: Page, code: string): Promise<void> {
  const field = page.getByTestId($tid.components.Camera.barCodeInput).filter({visible: true}).last();
  // The press waits for whatever covers a scanner that does not read yet.
  await field.click();
  await field.fill(code);
  await field.press('Enter');
}
