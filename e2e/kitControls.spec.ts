import type {Locator} from '@playwright/test';

import {expect, test} from './fixtures';

const heightOf = async (element: Locator) => (await element.boundingBox())!.height;
const styleOf = (element: Locator, property: string) =>
  element.evaluate((node, name) => getComputedStyle(node).getPropertyValue(name), property);

test('buttons show their state and count presses unless disabled', async ({page}) => {
  await page.goto('/kit-gallery/buttons');
  const button = (name: string) => page.getByTestId(`gallery.button.${name}`);
  const pressCount = page.getByTestId('gallery.button.pressCount');

  const pending = button('Primary.pending');
  await expect(pending).toHaveAttribute('aria-busy', 'true');
  await expect(pending).not.toContainText('pending');
  const spinner = pending.locator('svg');
  expect(await spinner.boundingBox()).toMatchObject({width: 24, height: 24});
  const drawing = () => spinner.innerHTML();
  const before = await drawing();
  await expect.poll(drawing).not.toBe(before);
  await pending.click();
  await expect(pressCount).toHaveText('Pressed: 1');

  const disabled = button('disabledPending');
  await expect(disabled).toHaveText('disabled');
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
    expect(await heightOf(field(`${name}.frame`))).toBe(56);
  }

  const frame = field('Regular.empty.frame');
  const label = frame.getByText('Street (empty)');
  const labelTop = async () => (await label.boundingBox())!.y - (await frame.boundingBox())!.y;
  expect(await labelTop()).toBeCloseTo(17.5);
  await frame.click({position: {x: 5, y: 5}});
  await expect(field('Regular.empty')).toBeFocused();
  await expect.poll(labelTop).toBeCloseTo(7.5);
  await page.keyboard.type('x');
  await field('Regular.filled').focus();
  await page.waitForTimeout(250);
  expect(await labelTop()).toBeCloseTo(7.5);
  await field('Regular.empty').fill('');
  await field('Regular.filled').focus();
  await expect.poll(labelTop).toBeCloseTo(17.5);

  await expect(field('Regular.error.error')).toHaveText('There is no such street.');
  await field('Regular.disabledError').click({force: true});
  await expect(field('Regular.disabledError.error')).toHaveCount(0);

  const search = field('Regular.action');
  await search.fill('anything');
  await page.getByRole('button').filter({hasNotText: /\w/}).first().click();
  await expect(search).toHaveValue('');
});

test('a multi-line field grows with its text up to its last line', async ({page}) => {
  await page.goto('/kit-gallery/fields');
  const field = page.getByTestId('gallery.field.multiline');
  expect(await heightOf(field)).toBe(21);
  await field.fill('1\n2\n3\n4\n5');
  expect(await heightOf(field)).toBe(63);
  expect(await field.evaluate(node => node.scrollHeight > node.clientHeight)).toBe(true);
  await field.fill('');
  expect(await heightOf(field)).toBe(21);
});

test('a switch shows its value and nothing else', async ({page}) => {
  await page.goto('/kit-gallery/switches');
  for (const name of ['CheckBox', 'RadioButton', 'Toggle']) {
    const control = page.getByTestId(`gallery.switch.${name}`);
    await expect(control).toHaveAttribute('aria-checked', 'false');
    await control.click();
    await expect(control).toHaveAttribute('aria-checked', 'true');
  }

  const toggle = page.getByTestId('gallery.switch.onPress');
  const knobLeft = () => styleOf(toggle.locator('> div > div'), 'left');
  await toggle.click();
  await expect(page.getByTestId('gallery.switch.pressCount')).toHaveText('Pressed: 1');
  await page.waitForTimeout(300);
  expect(await knobLeft()).toBe('2px');
  await toggle.click();
  await expect.poll(knobLeft).toBe('22px');
});

test('an info box lifts its icon beside a long message', async ({page}) => {
  await page.goto('/kit-gallery/messages');
  const iconOffset = async (name: string) => {
    const box = page.getByTestId(`gallery.infoBox.${name}`);
    const [outer, icon] = [await box.boundingBox(), await box.locator('> *').first().boundingBox()];
    return {top: icon!.y - outer!.y, bottom: outer!.y + outer!.height - icon!.y - icon!.height};
  };
  await expect.poll(() => iconOffset('threeLines')).toEqual({top: 12, bottom: 48});
  expect(await iconOffset('twoLines')).toEqual({top: 20, bottom: 20});
});

test('a snack bar keeps its text until it has faded', async ({page}) => {
  await page.clock.install();
  await page.goto('/kit-gallery/messages');
  const snackBar = page.getByTestId('gallery.snackBar.message');
  const opacity = async () => Number(await styleOf(snackBar.locator('> *').first(), 'opacity'));
  await expect(snackBar).toHaveText('Saved.');
  await expect.poll(opacity).toBe(1);
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByTestId('gallery.snackBar.switch').click();
  await expect
    .poll(async () => {
      await page.clock.runFor(16);
      return opacity();
    })
    .toBeLessThan(1);
  expect(await opacity()).toBeGreaterThan(0);
  await expect(snackBar).toHaveText('Saved.');
  await page.clock.runFor(1000);
  await expect(snackBar).toHaveText('');
  expect(await opacity()).toBe(0);
});

test('both image views report the size of the loaded picture', async ({page}) => {
  await page.goto('/kit-gallery/rows');
  const sizes = ['platform', 'fast'].map(name => page.getByTestId(`gallery.image.${name}.size`));
  for (const size of sizes) await expect(size).toHaveText(/^[1-9]\d+ × [1-9]\d+$/);
  expect(await sizes[0]!.textContent()).toBe(await sizes[1]!.textContent());
});
