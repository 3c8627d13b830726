import {expect, test} from './fixtures';

test('the first request reports the start of the app, without a token', async ({page, backend}) => {
  await page.goto('/');
  await expect.poll(() => backend.requests().length).toBeGreaterThan(0);
  const [first] = backend.requests();
  expect(first).toMatchObject({method: 'POST', path: '/charger/appOpened', body: {}});
  expect(first!.headers).not.toHaveProperty('authorization');
});
