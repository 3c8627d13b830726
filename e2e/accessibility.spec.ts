import type {Page} from '@playwright/test';

import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openSettings} from './openSettings';
import {setStoredTheme} from './setStoredTheme';

for (const theme of ['light', 'dark'] as const) {
  test(`the main screens are accessible in the ${theme} theme`, async ({page, openAs}) => {
    await setStoredTheme(page.context(), theme);
    await page.goto('/');
    await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible();
    await expectAccessible(page);

    await openAs('mechanic');
    await expect(page.getByLabel('List', {exact: true})).toBeVisible();
    await expectAccessible(page);
    await page.getByLabel('List', {exact: true}).click();
    const row = page.getByLabel(/^Show .* on the map$/).first();
    await expect(row).toBeInViewport();
    await expectAccessible(page);
    await row.click();
    await expect(page.getByTestId('components.VehicleDetailsView.view')).toBeVisible();
    await expectAccessible(page);
    await page.getByTestId('components.VehicleActionButton.scanButton').click();
    await expect(page.getByTestId('components.QrScannerBase.view')).toBeVisible();
    await expectAccessible(page);
    await page.getByLabel('Back').click();
    await openSettings(page);
    await expectAccessible(page);

    await page.goto('/kit-gallery');
    await expect(page.getByTestId('gallery.switch.Toggle')).toBeVisible();
    await page.waitForLoadState('networkidle');
    await expectAccessible(page);
  });
}

/**
 * Presses Tab several times and returns the text of each element that receives focus. If an element is outside the
 * dialog, its entry starts with "outside".
 */
async function pressTabAndGetTabStops(page: Page): Promise<string[]> {
  const reached = new Set<string>();
  for (let press = 0; press < 8; press++) {
    await page.keyboard.press('Tab');
    reached.add(
      await page.evaluate(() => {
        const {activeElement: element} = document;
        if (element === document.body) return 'page';
        return element?.closest('[role=dialog]') ? (element.textContent ?? '') : `outside: ${element?.outerHTML}`;
      }),
    );
  }
  return [...reached];
}

test('an open dialog traps the keyboard focus and restores it when closed', async ({page}) => {
  await page.goto('/kit-gallery/dialogs');
  const opener = page.getByTestId('gallery.dialog.A, then B');
  await opener.focus();
  await page.keyboard.press('Enter');
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Covers A');
  const reached = await pressTabAndGetTabStops(page);
  expect(reached.filter(name => name.startsWith('outside'))).toEqual([]);
  expect(reached).toContain('OK');
  await expectAccessible(page);
  for (const text of ['Covers A', 'Comes back when B closes']) {
    await expect(dialog).toContainText(text);
    await dialog.getByRole('button', {name: 'OK'}).focus();
    await page.keyboard.press('Enter');
  }
  await expect(dialog).toBeHidden();
  await expect(opener).toBeFocused();

  await page.goto('/kit-gallery/sheets');
  await page.getByTestId('gallery.sheets.hint').click();
  await expect(dialog).toContainText('Park upright');
  expect((await pressTabAndGetTabStops(page)).filter(name => name.startsWith('outside'))).toEqual([]);
});

test('a key press toggles a switch exactly once', async ({page}) => {
  await page.goto('/kit-gallery');
  const switches = {
    'a switch in a row': page.getByRole('switch', {name: 'Scooters'}),
    'a switch alone': page.getByTestId('gallery.switch.Toggle'),
    'a check box': page.getByTestId('gallery.switch.CheckBox'),
  };
  for (const [name, control] of Object.entries(switches)) {
    const isOn = (await control.getAttribute('aria-checked')) === 'true';
    await control.focus();
    await page.keyboard.press('Enter');
    await expect(control, name).toBeChecked({checked: !isOn});
    await page.keyboard.press('Space');
    await expect(control, name).toBeChecked({checked: isOn});
  }
});

test.describe('on a small phone', () => {
  test.use({viewport: {width: 360, height: 640}});

  test('the buttons of a confirmation stay visible with very large text', async ({page}) => {
    await page.goto('/kit-gallery/sheets');
    await page.getByTestId('gallery.sheets.confirmation').click();
    const {title, description, primaryButton, secondaryButton} = $tid.components.BottomModal;
    for (const text of [title, description]) {
      await page.getByTestId(text).evaluate(element => element.style.setProperty('font', '64px/80px sans-serif'));
    }
    await expect(page.getByTestId(primaryButton)).toBeInViewport({ratio: 1});
    await expect(page.getByTestId(secondaryButton)).toBeInViewport({ratio: 1});
  });
});
