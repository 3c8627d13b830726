import {expect, test} from './fixtures';
import {swipe} from './swipe';

test('a banner shows a countdown, closes on a press or an upward swipe, and reports that it has closed', async ({
  page,
}) => {
  await page.goto('/kit-gallery/notices');
  const banner = page.getByTestId('components.TopOverlayNotification.view');
  await page.getByTestId('gallery.notices.countdown').click();
  await expect(banner).toContainText(/01:5\d/);
  await page.getByTestId('components.TopOverlayNotification.actionButton').click();
  await expect(banner).toBeHidden();
  await expect(page.getByTestId('gallery.notices.expiries')).not.toHaveText('Slid out 0 times');

  await page.getByTestId('gallery.notices.countdown').click();
  await expect(banner).toBeInViewport({ratio: 1});
  await swipe(page, [150, 20], [150, -80]);
  await expect(banner).toBeHidden();
});

test('each repeated scan shows a new toast, which closes when tapped', async ({page}) => {
  await page.goto('/kit-gallery/notices');
  const toast = page.getByText('Vehicle already scanned (ABC-123)');
  for (let scan = 0; scan < 2; scan++) {
    await page.getByTestId('gallery.notices.scan').click();
    await expect(toast).toBeInViewport();
    await toast.click();
    await expect(toast).not.toBeInViewport();
  }
});

test('a number and a code can be copied', async ({page, context}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.goto('/kit-gallery/notices');
  const readClipboard = () => page.evaluate(() => navigator.clipboard.readText());
  await page.getByTestId('gallery.notices.copy').click();
  await expect.poll(readClipboard).toBe('42');
  await page.getByTestId('gallery.notices.copyLongPress').click({delay: 800});
  await expect.poll(readClipboard).toBe('LM-0042');
  await expect(page.getByText('Copied')).toBeVisible();
});
