/*
 * Exercises shared interface components on the kit gallery pages, without logging in: the dialog
 * stack, the left button of the app bar and distance labels.
 */
import '../src/components/testIds/globalTestIds';

import {expect, test} from './fixtures';
import {pressBackButton} from './pressBackButton';

const ids = $tid.components;

test('dialogs show error messages and can be stacked', async ({page}) => {
  const dialog = page.getByTestId(ids.Dialog.view);
  const title = page.getByTestId(ids.Dialog.title);
  const message = page.getByTestId(ids.Dialog.message);
  const button = page.getByTestId(ids.Dialog.secondaryButton);
  const open = (name: string) => page.getByTestId(`gallery.dialog.${name}`).click();
  await page.goto('/kit-gallery/dialogs');

  await open('validation');
  // Compares the raw text, because `toHaveText` would normalize the line break away.
  expect(await message.textContent()).toBe('value: bad form\ntype: unknown');
  await button.click();
  // `constructor` exists on every plain object, so a careless lookup by this word would find a
  // function. Both words must be shown as ordinary messages under the general title.
  for (const word of ['titles', 'constructor']) {
    await open(word);
    await expect(title).toHaveText('Something went wrong');
    await expect(message).toHaveText(word);
    await button.click();
    await expect(dialog).toHaveCount(0);
  }

  // The dialog opened last is on top, and closing it reveals the one below.
  await open('A, then B');
  await expect(title).toHaveText('B');
  await button.click();
  await expect(title).toHaveText('A');
  await button.click();
  await expect(dialog).toHaveCount(0);

  await open('leave');
  await open('A, then B');
  // Nothing is clicked here: the remaining dialog must disappear on its own.
  await expect(dialog).toHaveCount(1);
  await expect(dialog).toHaveCount(0);
});

test('the left button opens the menu on the first screen of a stack and goes back on the next one', async ({page}) => {
  // Several screens of a stack can be in the page at once. The last visible button belongs to the
  // top one.
  const button = page.getByTestId(ids.AppBarButton.actionButtonContainer).filter({visible: true}).last();
  const menu = page.getByTestId('gallery.frame.menu');
  await page.goto('/kit-gallery/frames');
  await page.getByTestId('gallery.frame.next').click();
  await pressBackButton(page);
  await expect(page.getByText('Back button presses: 1')).toBeVisible();
  // The first press only goes back, so the menu must stay closed until the second.
  await button.click();
  await expect(page.getByText('Back button presses: 1')).toHaveCount(0);
  await expect(menu).not.toBeInViewport();
  await button.click();
  await expect(menu).toBeInViewport();
});

for (const [locale, near, far] of [
  ['de-DE', '2.5 km', '12 km'],
  ['en-US', '1.6 mi', '7.5 mi'],
]) {
  test.describe(`in ${locale}`, () => {
    test.use({locale});

    test('navigation buttons show distances in the units of the region', async ({page}) => {
      await page.goto('/kit-gallery/app-buttons');
      await expect(page.getByText(near!, {exact: true})).toBeVisible();
      await expect(page.getByTestId('gallery.far')).toContainText(far!);
    });
  });
}
