/*
 * Opens the pages of the kit gallery and checks how single controls look, move and react. The
 * tests measure rendered boxes and computed styles, and read texts in which the gallery reports
 * presses and callbacks. Where a value should change, they poll until the animation gets there.
 * Where nothing should happen, they first wait or perform a later action, because a check made at
 * once would pass too early.
 */
import type {Locator} from '@playwright/test';

import {slidingButtonTestIDs} from '../src/uikit/slidingButton/slidingButtonTestIDs';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';

const getHeight = async (element: Locator) => (await element.boundingBox())!.height;
const getStyleValue = (element: Locator, property: string) =>
  element.evaluate((node, name) => getComputedStyle(node).getPropertyValue(name), property);

test('buttons show their state and react to presses unless disabled', async ({page}) => {
  await page.goto('/kit-gallery/buttons');
  const button = (name: string) => page.getByTestId(`gallery.button.${name}`);
  const pressCount = page.getByTestId('gallery.button.pressCount');

  const pending = button('Primary.pending');
  await expect(pending).toHaveAttribute('aria-busy', 'true');
  await expect(pending).not.toContainText('pending');
  const spinner = pending.locator('svg');
  expect(await spinner.boundingBox()).toMatchObject({width: 24, height: 24});
  // The spinner moves by redrawing its SVG content, so two different snapshots of the markup prove
  // that it is animated.
  const drawing = () => spinner.innerHTML();
  const before = await drawing();
  await expect.poll(drawing).not.toBe(before);
  // A pending button still accepts presses; only the disabled one below ignores them.
  await pending.click();
  await expect(pressCount).toHaveText('Pressed: 1');

  const disabled = button('disabledPending');
  await expect(disabled).toHaveText('disabled');
  // `force` skips Playwright's wait for an enabled element, which would otherwise run into the
  // timeout. The press of another button then brings the count to 2, not 3, which shows that this
  // one had no effect.
  await disabled.click({force: true});
  await button('Secondary.normal').click();
  await expect(pressCount).toHaveText('Pressed: 2');

  const [run, glyph] = await button('Danger.icon')
    .locator('[dir="auto"]')
    .evaluateAll(texts => texts.map(text => getComputedStyle(text).color));
  expect(run).toBe('rgb(255, 255, 255)');
  expect(glyph).toBe(run);
});

test('a field floats its label, shows its error and keeps its height', async ({page}) => {
  await page.goto('/kit-gallery/fields');
  const field = (name: string) => page.getByTestId(`gallery.field.${name}`);
  for (const name of ['Regular.empty', 'Regular.native', 'Large.filled', 'Large.nativeFilled']) {
    expect(await getHeight(field(`${name}.frame`))).toBe(56);
  }

  const frame = field('Regular.empty.frame');
  const label = frame.getByText('Street (empty)');
  // Measured relative to the frame, so the position of the field on the page doesn't matter. The
  // label rests at 17.5 px and floats at 7.5 px.
  const labelTop = async () => (await label.boundingBox())!.y - (await frame.boundingBox())!.y;
  expect(await labelTop()).toBeCloseTo(17.5);
  // Presses near the corner of the frame rather than on the input, which must receive the focus
  // all the same.
  await frame.click({position: {x: 5, y: 5}});
  await expect(field('Regular.empty')).toBeFocused();
  await expect.poll(labelTop).toBeCloseTo(7.5);
  await page.keyboard.type('x');
  await field('Regular.filled').focus();
  // The label must stay up because the field now contains "x". Polling would succeed immediately,
  // so give a wrong move back time to show.
  await page.waitForTimeout(250);
  expect(await labelTop()).toBeCloseTo(7.5);
  // Once the field is empty and loses the focus, the label has to come down again.
  await field('Regular.empty').fill('');
  await field('Regular.filled').focus();
  await expect.poll(labelTop).toBeCloseTo(17.5);

  await expect(field('Regular.error.error')).toHaveText('There is no such street.');
  // A disabled field doesn't show its error, not even after a press.
  await field('Regular.disabledError').click({force: true});
  await expect(field('Regular.disabledError.error')).toHaveCount(0);

  const search = field('Regular.action');
  await search.fill('anything');
  // Finds the button by its lack of letters and digits, as it shows just an icon.
  await page.getByRole('button').filter({hasNotText: /\w/}).first().click();
  await expect(search).toHaveValue('');
});

test('a multi-line field grows with its text up to a maximum number of lines', async ({page}) => {
  await page.goto('/kit-gallery/fields');
  const field = page.getByTestId('gallery.field.multiline');
  expect(await getHeight(field)).toBe(21);
  await field.fill('1\n2\n3\n4\n5');
  // One line is 21 px high, so five lines stop at 3 × 21 = 63 px and the rest has to be scrolled.
  expect(await getHeight(field)).toBe(63);
  expect(await field.evaluate(node => node.scrollHeight > node.clientHeight)).toBe(true);
  await field.fill('');
  expect(await getHeight(field)).toBe(21);
});

test('a switch only moves when its value changes', async ({page}) => {
  await page.goto('/kit-gallery/switches');
  for (const name of ['CheckBox', 'RadioButton', 'Toggle']) {
    const control = page.getByTestId(`gallery.switch.${name}`);
    await expect(control).toHaveAttribute('aria-checked', 'false');
    await control.click();
    await expect(control).toHaveAttribute('aria-checked', 'true');
  }

  const toggle = page.getByTestId('gallery.switch.onPress');
  const knobLeft = () => getStyleValue(toggle.locator('> div > div'), 'left');
  // The first press is reported but leaves the value as it is, so the knob must stay at 2 px. The
  // second press changes the value and moves it to 22 px.
  await toggle.click();
  await expect(page.getByTestId('gallery.switch.pressCount')).toHaveText('Pressed: 1');
  // Gives the knob time to move by mistake before its position is read once.
  await page.waitForTimeout(300);
  expect(await knobLeft()).toBe('2px');
  await toggle.click();
  await expect.poll(knobLeft).toBe('22px');
});

test('an info box aligns its icon with the top of a long message', async ({page}) => {
  await page.goto('/kit-gallery/messages');
  // Returns the gaps above and below the icon. With two lines they are equal, 20 and 20. With
  // three lines they add up to 60, so a centered icon would have 30 and 30 instead of 12 and 48.
  const iconOffset = async (name: string) => {
    const box = page.getByTestId(`gallery.infoBox.${name}`);
    const [outer, icon] = [await box.boundingBox(), await box.locator('> *').first().boundingBox()];
    return {top: icon!.y - outer!.y, bottom: outer!.y + outer!.height - icon!.y - icon!.height};
  };
  await expect.poll(() => iconOffset('threeLines')).toEqual({top: 12, bottom: 48});
  expect(await iconOffset('twoLines')).toEqual({top: 20, bottom: 20});
});

test('a snack bar keeps its text until it has faded out', async ({page}) => {
  await page.clock.install();
  await page.goto('/kit-gallery/messages');
  const snackBar = page.getByTestId('gallery.snackBar.message');
  const opacity = async () => Number(await getStyleValue(snackBar.locator('> *').first(), 'opacity'));
  await expect(snackBar).toHaveText('Saved.');
  await expect.poll(opacity).toBe(1);
  // From here on, the fade-out advances only when the test moves the clock, which makes it
  // possible to stop in the middle of it.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByTestId('gallery.snackBar.switch').click();
  await expect
    .poll(async () => {
      // Advances about one frame per attempt, so that polling ends soon after the opacity drops
      // below 1 and before it reaches 0.
      await page.clock.runFor(16);
      return opacity();
    })
    .toBeLessThan(1);
  expect(await opacity()).toBeGreaterThan(0);
  // If the text were cleared as soon as the message is switched off, an empty bar would be seen
  // fading out.
  await expect(snackBar).toHaveText('Saved.');
  await page.clock.runFor(1000);
  await expect(snackBar).toHaveText('');
  expect(await opacity()).toBe(0);
});

test('both image components report the size of the loaded image', async ({page}) => {
  await page.goto('/kit-gallery/rows');
  const sizes = ['platform', 'fast'].map(name => page.getByTestId(`gallery.image.${name}.size`));
  // Both numbers need at least two digits and no leading zero, so a size of "0 × 0" doesn't match.
  for (const size of sizes) await expect(size).toHaveText(/^[1-9]\d+ × [1-9]\d+$/);
  expect(await sizes[0]!.textContent()).toBe(await sizes[1]!.textContent());
});

test.describe('on a narrow phone', () => {
  test.use({viewport: {width: 360, height: 640}});

  test('a sliding button confirms only when dragged past its trigger point', async ({page}) => {
    await page.goto('/kit-gallery/slidingButton');
    const {animatedButtonView, cursorAnimatedView} = slidingButtonTestIDs.SlidingButton;
    const track = page.getByTestId(animatedButtonView);
    const cursor = page.getByTestId(cursorAnimatedView);
    const result = page.getByTestId('gallery.slidingButton.result');
    const restCount = page.getByTestId('gallery.slidingButton.finalAnimations');
    const press = (name: string) => page.getByTestId(`gallery.slidingButton.${name}`).click();
    const left = async () => Math.round((await cursor.boundingBox())!.x);
    const shape = () => cursor.locator('path').getAttribute('d');
    // Grabs the cursor 24 px from its top left corner, wherever it is at the moment. The 40 steps
    // produce a series of moves, 4.75 px each for a distance of 190, instead of one jump.
    const drag = async (distance: number) => {
      const {x, y} = (await cursor.boundingBox())!;
      await page.mouse.move(x + 24, y + 24);
      await page.mouse.down();
      await page.mouse.move(x + 24 + distance, y + 24, {steps: 40});
      await page.mouse.up();
    };
    const start = 28;
    // 28 + 128 = 156, and the grab point 24 px further is at 180, the center of the 360 px wide
    // screen. The cursor rests there when the button is confirmed or loading.
    const middle = start + 128;
    await expect.poll(left).toBe(start);
    expect((await track.boundingBox())!.width).toBe(312);
    await expectAccessible(page);
    const arrow = await shape();

    // The trigger point lies between 130 and 190 px: this drag springs back, the next one
    // confirms.
    await drag(130);
    await expect(result).toHaveText('not confirmed');
    await expect.poll(left).toBe(start);

    await drag(190);
    await expect(result).toHaveText('confirmed');
    await expect.poll(left).toBe(middle);
    await expect(track).toHaveCSS('opacity', '0');
    await expect(restCount).toHaveText('Came to rest: 1');
    expect(await shape()).not.toBe(arrow);

    await press('reset');
    await expect.poll(left).toBe(start);
    await expect.poll(shape).toBe(arrow);
    await expect(track).toHaveCSS('opacity', '1');
    await drag(190);
    // Resets while the cursor may still be on its way to the middle. The interrupted animation
    // must not report that it came to rest, so the count is still 1 after the wait.
    await press('reset');
    await expect.poll(left).toBe(start);
    await page.waitForTimeout(700);
    await expect(restCount).toHaveText('Came to rest: 1');

    await press('disabled');
    await drag(190);
    expect(await left()).toBe(start);
    await press('disabled');
    await press('loading');
    await expect.poll(left).toBe(middle);
    // While loading, the cursor can't be dragged away from the middle.
    await drag(100);
    expect(await left()).toBe(middle);
    await press('loading');
    await expect.poll(left).toBe(start);
  });
});

test('a search field starts searching when the user pauses typing', async ({page}) => {
  await page.goto('/kit-gallery/searchInput');
  const field = page.getByTestId('gallery.searchInput');
  const reports = page.getByTestId('gallery.searchInput.reports').locator('> *');
  const clear = page.getByLabel('Clear search').first();
  await field.click();
  await page.keyboard.type('abc', {delay: 50});
  // Keys follow each other after 50 ms, less than the pause that starts a search, so three changes
  // lead to a single search. The array also fixes the number and order of the reports.
  await expect(reports).toHaveText([
    /^onChangeText "a"/,
    /^onChangeText "ab"/,
    /^onChangeText "abc"/,
    /^onSearch "abc" after [3-5]\d\d ms$/,
  ]);

  await expectAccessible(page);
  // Clearing follows right after typing, so no search for "abcd" may be reported. The field keeps
  // the focus, unlike after "Cancel" below.
  await page.keyboard.type('d');
  await clear.click();
  await expect(field).toHaveValue('');
  await expect(field).toBeFocused();
  await page.keyboard.type('e');
  await page.getByLabel('Cancel').first().click();
  await expect(field).not.toBeFocused();
  // Leaves time for a search that clearing or canceling failed to stop.
  await page.waitForTimeout(500);
  // The first four reports were checked above, so any text will do for them here.
  await expect(reports).toHaveText([
    ...Array<RegExp>(4).fill(/./),
    /^onChangeText "abcd"/,
    /^onClear/,
    /^onChangeText "e"/,
    /^onCancel/,
  ]);

  await field.fill('f');
  await page.getByTestId('gallery.searchInput.editable').click();
  // In a field that can't be edited, clearing has no effect, but "Cancel" still empties it.
  await clear.click({force: true});
  await expect(field).toHaveValue('f');
  await page.getByLabel('Cancel').first().click();
  await expect(field).toHaveValue('');
  await expect(reports.filter({hasText: 'onSearch'})).toHaveCount(1);
  await expect(page.getByTestId('gallery.searchInput.owned')).toHaveValue('Gedimino');
});

for (const name of ['opacity', 'slideDown']) {
  test(`a sticky header appears when the page is scrolled (${name})`, async ({page}) => {
    await page.goto('/kit-gallery/header');
    if (name === 'slideDown') await page.getByTestId('gallery.header.slideDown').click();
    const bar = page.getByTestId('gallery.header.bar');
    const pressed = page.getByTestId('gallery.header.pressed');
    const scrollTo = (offset: number) =>
      page.getByTestId('gallery.header.page').evaluate((element, top) => void (element.scrollTop = top), offset);
    // Gives the visible height of the bar, weighted by its opacity, so one number covers both
    // variants. A bar that is half transparent and one that has slid in halfway both give 28 of 56
    // px. It is 0 when the bar is fully transparent or above the screen.
    const shown = async () => {
      const [box, opacity] = [(await bar.boundingBox())!, Number(await getStyleValue(bar, 'opacity'))];
      return opacity * Math.max(0, box.y + box.height);
    };
    // Tells whether a press at this point would reach the page. A transparent bar can still catch
    // presses, so an opacity of 0 isn't enough.
    const isPageOnTop = () =>
      page.evaluate(() => !!document.elementFromPoint(200, 20)?.closest('[data-testid="gallery.header.page"]'));
    await expect.poll(shown).toBe(0);
    expect(await isPageOnTop()).toBe(true);
    await expectAccessible(page);
    await scrollTo(300);
    await expect.poll(shown).toBe(56);
    await expect(bar).toHaveText('A page with many lines');
    // Hits the bar next to its button, at the same point that `isPageOnTop` examines. Neither the
    // bar nor the page behind it may report a press.
    await page.mouse.click(200, 20);
    await expect(pressed).toHaveText('Pressed: nothing');
    await page.getByLabel('Back').click();
    await expect(pressed).toHaveText('Pressed: back');
    await scrollTo(0);
    await expect.poll(shown).toBe(0);
    await expect.poll(isPageOnTop).toBe(true);
  });
}

test('the page behind a dialog card can be used unless the dialog is modal', async ({page}) => {
  await page.goto('/kit-gallery/kitDialogs');
  const gallery = (name: string) => page.getByTestId(`gallery.kitDialogs.${name}`);
  const boxes = async () =>
    Promise.all(['primary', 'secondary'].map(async name => (await gallery(name).boundingBox())!));
  // Uses bare coordinates because a click on the locator would wait until nothing covers the
  // element, which never happens behind a modal dialog.
  const pressPage = async () => {
    const {x, y} = (await gallery('page').boundingBox())!;
    await page.mouse.click(x + 5, y + 25);
  };

  await gallery('row').click();
  const [primary, secondary] = await boxes();
  // In a row, the secondary button is to the left of the primary one. In a column, the primary
  // button is above.
  expect(secondary!.x + secondary!.width).toBeLessThanOrEqual(primary!.x);
  expect(secondary!.y).toBe(primary!.y);
  await pressPage();
  await expect(gallery('page')).toHaveText('The page was pressed 1 times');
  await gallery('secondary').click();

  await gallery('columnInModal').click();
  await expect(gallery('primary')).toBeVisible();
  await expectAccessible(page);
  const [above, below] = await boxes();
  expect(above!.y + above!.height).toBeLessThanOrEqual(below!.y);
  // This press must be swallowed: the dialog stays open for the next click, and the count at the
  // end is still 1.
  await pressPage();
  await gallery('primary').click();
  await expect(gallery('dialog')).toBeHidden();
  await expect(gallery('page')).toHaveText('The page was pressed 1 times');
});
