import type {Page} from '@playwright/test';

/**
 * Simulates a press of the hardware back button. Returns true if the app handled the press itself. If not, a phone
 * would go back to the previous screen.
 */
export const pressBackButton = (page: Page) =>
  page.evaluate(() => !window.dispatchEvent(new Event('hardwareBackPress', {cancelable: true})));
