import {news} from '../src/i18n/translations/enUS/news';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {MenuView} = $tid.components;
// The browser tests run a prelive build, which also shows unpublished news.
const visibleNews = Object.entries(news).filter(([, {removed}]) => !removed);

test('news is marked as new until the worker has read it', async ({page, openAs}) => {
  await openAs('contractor');
  const count = page.getByText(String(visibleNews.length), {exact: true});
  const labels = page.getByText('New', {exact: true});
  const openNews = async () => {
    await openMenu(page);
    await page.getByTestId(MenuView.items.news).click();
    await expect(page.getByText(visibleNews[0]![1].title)).toBeVisible();
  };
  await expect(count).toBeVisible();
  await openNews();
  await expect(labels.first()).toBeVisible();
  await expect(count).toHaveCount(0);
  await expectAccessible(page);

  // Wait until the app has saved which news the worker has read.
  await page.waitForFunction(id => localStorage.getItem('persist:news')?.includes(id), visibleNews[0]![0]);
  await page.goto('/');
  await openNews();
  await expect(labels).toHaveCount(0);
});
