/*
 * Makes the page's scripts see it hidden, then visible again. `configurable` lets the second pass
 * redefine `visibilityState`.
 */
import type {Page} from '@playwright/test';

export async function backgroundAndResumeApp(page: Page): Promise<void> {
  for (const visibility of ['hidden', 'visible']) {
    await page.evaluate(state => {
      Object.defineProperty(document, 'visibilityState', {value: state, configurable: true});
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  }
}
