import {expect, test} from './fixtures';
import {pressBackButton} from './pressBackButton';

test('the search in the app bar filters the list until it is canceled', async ({page}) => {
  await page.goto('/kit-gallery/search');
  const list = page.getByTestId('gallery.search.barList').getByTestId('gallery.search.part');
  await page.getByTestId($tid.components.AppBarButton.actionButtonSecondary).click();
  await expect(page.locator('input').first()).toBeFocused();
  await page.keyboard.type('brake');
  await expect(list).toHaveText(['Brake lever', 'Brake pad']);
  expect(await pressBackButton(page)).toBe(true);
  await expect(list).toHaveCount(8);
});

test('the list is dimmed until the user types, and the back button or a tap on the list ends the search', async ({
  page,
}) => {
  await page.goto('/kit-gallery/search');
  expect(await pressBackButton(page)).toBe(false);
  const field = page.getByPlaceholder('Search parts');
  const cancel = page.getByText('Cancel');
  const positionBelowText = {x: 20, y: 35};
  await field.click({position: positionBelowText});
  await expect(cancel).toBeVisible();
  expect(await pressBackButton(page)).toBe(true);
  await expect(cancel).toHaveCount(0);

  await field.click();
  await field.fill('wing');
  await expect(page.getByText('No such part')).toBeVisible();
  await field.fill('');
  const layout = page.getByTestId('gallery.search.layout');
  await expect(layout.getByTestId('gallery.search.part')).toHaveCount(8);
  await layout.click({position: {x: 100, y: 200}});
  await expect(cancel).toHaveCount(0);
  await expect(field).not.toBeFocused();
});

test.describe('a period', () => {
  test.use({timezoneId: 'Europe/Vilnius'});

  test('is selected in local time and limited to the allowed range', async ({page}) => {
    await page.clock.setFixedTime(new Date('2026-10-25T09:00:00Z'));
    await page.goto('/kit-gallery/period');
    const {start, end, picker} = $tid.components.StatisticsDatePicker;
    for (const field of [start, end]) {
      await expect(page.getByTestId(field).first()).toHaveText(
        /^(Today|Yesterday|[A-Z][a-z]+day), [A-Z][a-z]{2} \d{1,2}, \d\d:\d\d$/,
      );
    }
    const interval = page.getByTestId('gallery.period.interval');
    const input = page.getByTestId(picker).locator('input');
    const choose = async (field: string, text: string, button: string) => {
      await page.getByTestId(field).first().click();
      await input.fill(text);
      await page.getByTestId(picker).getByText(button).click();
      await expect(input).toHaveCount(0);
    };
    // Daylight saving time ends between these two dates, so their UTC offsets differ.
    await choose(start, '2026-10-24T12:00', 'OK');
    await choose(end, '2026-10-25T10:30', 'OK');
    await expect(interval).toHaveText('2026-10-24T09:00:00.000Z 2026-10-25T08:30:00.000Z');
    await choose(end, '2026-10-25T09:00', 'Cancel');
    await choose(end, '2026-10-25T23:00', 'OK');
    await expect(interval).toHaveText('2026-10-24T09:00:00.000Z 2026-10-25T09:00:00.000Z');
  });
});
