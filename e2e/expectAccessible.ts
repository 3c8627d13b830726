import {expect, type Page} from '@playwright/test';
import axe from 'axe-core';

import {expectNoOverlappingTouchAreas} from './expectNoOverlappingTouchAreas';

const wcagTags = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/**
 * Checks the current screen for accessibility problems. Skips color contrast, because the design prescribes the colors.
 */
export async function expectAccessible(page: Page): Promise<void> {
  // Wait until all open modals have a role. A modal briefly has none while it's being rendered, and the check would
  // report that as a problem.
  await expect(page.locator('[aria-modal=true]:not([role])').filter({visible: true})).toHaveCount(0);
  await page.evaluate(axe.source);
  const faults = await page.evaluate(async tags => {
    const {violations} = await window.axe.run({
      runOnly: {type: 'tag', values: tags},
      rules: {'color-contrast': {enabled: false}},
    });
    return violations.flatMap(({id, help, nodes}) => nodes.map(({html}) => `${id}: ${help}\n  ${html.slice(0, 300)}`));
  }, wcagTags);
  expect(faults, 'what assistive technology cannot use').toEqual([]);
  await expectNoOverlappingTouchAreas(page);
}

declare global {
  interface Window {
    axe: typeof axe;
  }
}
