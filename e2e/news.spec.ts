import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {MenuView} = $tid.components;

test('a worker reads the news once', async ({page, openAs}) => {
  await openAs('contractor');
  const count = page.getByText('13', {exact: true});
  const labels = page.getByText('New', {exact: true});
  const openNews = async () => {
    await openMenu(page);
    await page.getByTestId(MenuView.items.news).click();
    await expect(page.getByText('Read what is new')).toBeVisible();
  };
  await expect(count).toBeVisible();
  await openNews();
  await expect(labels.first()).toBeVisible();
  await expect(count).toHaveCount(0);
  await expectAccessible(page);

  // Stored a moment later.
  await page.waitForFunction(() => localStorage.getItem('persist:news')?.includes('2026-12-25-whats-new'));
  await page.goto('/');
  await openNews();
  await expect(labels).toHaveCount(0);
});
