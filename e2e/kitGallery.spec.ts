/*
 * Checks the basics that the kit builds on: icon font, text styles, theme and spinner. The tests
 * open gallery pages and read computed styles, or pixels where the DOM can't tell what is drawn.
 * The theme test also changes the stored setting and reloads the page.
 */
import {expect, test} from './fixtures';
import {setStoredTheme} from './setStoredTheme';

test('every icon of the icon font is visible except "none"', async ({page}) => {
  await page.goto('/kit-gallery/icons');
  const icons = page.getByTestId(/^gallery\.icon\./);
  await expect(icons).toHaveCount(108);
  const inks = await icons.evaluateAll(elements =>
    elements.map(element => {
      // Draws each icon on its own canvas and counts the pixels that aren't fully transparent.
      // Image data has four values per pixel, and the one at index 3, 7, 11 and so on is the alpha
      // value.
      const canvas = document.createElement('canvas').getContext('2d', {willReadFrequently: true})!;
      canvas.font = '24px zelvoicons';
      canvas.fillText(element.textContent!, 10, 40);
      const ink = canvas.getImageData(0, 0, 60, 60).data.filter((value, index) => index % 4 === 3 && value > 0).length;
      return {name: element.getAttribute('data-testid')!.replace('gallery.icon.', ''), ink, width: element.clientWidth};
    }),
  );
  expect(inks.filter(({ink}) => ink < 20).map(({name}) => name)).toEqual(['none']);
  // The set has one element only if all icons are equally wide.
  expect(new Set(inks.map(({width}) => width))).toEqual(new Set([32]));
});

test('heading styles have the right font, size and accessibility role', async ({page}) => {
  await page.goto('/kit-gallery/texts');
  const heading = page.getByTestId('gallery.text.HeadingXL');
  await expect(heading).toHaveCSS('font-family', /InterVar-Semibold-32/);
  await expect(heading).toHaveCSS('font-size', '40px');
  await expect(heading).toHaveCSS('line-height', '48px');
  await expect(heading).toHaveRole('heading');
  await expect(page.getByTestId('gallery.text.BodyMRegular')).not.toHaveAttribute('role');
  // The computed style names the font even if it hasn't been loaded, so ask the browser for that
  // separately.
  expect(await page.evaluate(() => document.fonts.check("40px 'InterVar-Semibold-32'"))).toBe(true);
});

test.describe('on a device in dark mode', () => {
  test.use({colorScheme: 'dark'});

  test('the app uses the light theme until the user selects the dark one', async ({page}) => {
    const gallery = page.getByTestId('gallery.page');
    await page.goto('/kit-gallery/texts');
    await expect(gallery).toHaveCSS('background-color', 'rgb(255, 255, 255)');
    // The page that is already open reads the stored theme after the reload.
    await setStoredTheme(page.context(), 'dark');
    await page.reload();
    await expect(gallery).toHaveCSS('background-color', 'rgb(0, 0, 0)');
    await expect(page.getByTestId('gallery.text.BodyMRegular')).toHaveCSS('color', 'rgb(236, 238, 237)');
  });
});

test('the spinner is animated', async ({page}) => {
  await page.goto('/kit-gallery/spinners');
  const arc = page.getByTestId('gallery.spinner').locator('svg path').first();
  const first = await arc.getAttribute('d');
  await expect.poll(() => arc.getAttribute('d')).not.toBe(first);
});
