import {expect, test} from './fixtures';

test('the first request reports the start of the app, without a token', async ({page, backend}) => {
  await page.goto('/');
  await expect.poll(() => backend.requests().length).toBeGreaterThan(0);
  const [first] = backend.requests();
  expect(first).toMatchObject({method: 'POST', path: '/charger/appOpened', body: {}});
  expect(first!.headers).not.toHaveProperty('authorization');
});

test('the app starts although that request is cut off, and does not repeat it', async ({page, backend}) => {
  backend.answers({path: '/charger/appOpened', drop: true});
  await page.goto('/');
  await expect(page.getByText('Lumora').first()).toBeVisible();
  await page.waitForTimeout(3000);
  expect(backend.requests('/charger/appOpened')).toHaveLength(1);
});
