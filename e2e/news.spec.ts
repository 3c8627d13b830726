import {news} from '../src/i18n/translations/enUS/news';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {MenuView} = $tid.components;
// The tested build is of the test stage, which shows unpublished notes too.
const visibleNews = Object.entries(news).filter(([, {removed}]) => !removed);

test('a worker reads the news once', async ({page, openAs}) => {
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

  // Stored a moment later.
  await page.waitForFunction(id => localStorage.getItem('persist:news')?.includes(id), visibleNews[0]![0]);
  await page.goto('/');
  await openNews();
  await expect(labels).toHaveCount(0);
});
