import type {Page} from '@playwright/test';

/**
 * Presses the hardware back button. Returns true if the app handled the press. Otherwise, a phone would navigate back.
 */
export const pressBackButton = (page: Page) =>
  page.evaluate(() => !window.dispatchEvent(new Event('hardwareBackPress', {cancelable: true})));
