import type {Page} from '@playwright/test';

/** Whether somebody took the press; otherwise the phone goes back itself. */
export const pressBackButton = (page: Page) =>
  page.evaluate(() => !window.dispatchEvent(new Event('hardwareBackPress', {cancelable: true})));
