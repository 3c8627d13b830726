/*
 * Checks which texts the app shows in its heading, depending on what the backend's translations
 * endpoint returns. The tests prepare the backend and the stored or browser language before
 * opening the page, because the app requests its texts while starting. They then compare the
 * heading with the requests the backend recorded.
 */
import {backgroundAndResumeApp} from './backgroundAndResumeApp';
import {expect, test} from './fixtures';

const translationsApiPath = '/translations/getTexts';

test('translations from the server override the built-in ones in the selected language', async ({page, backend}) => {
  backend.patchState({translations: {'en-US': {appNamePrelive: 'English'}, 'de-DE': {appNamePrelive: '<b>Hallo</b>'}}});
  // The locale is encoded twice: the stored object is JSON, and its `locale` field is itself a
  // JSON string, hence the inner quotes. The init script runs before the app's own scripts, so the
  // app already finds the language when it starts.
  await page.addInitScript(() => localStorage.setItem('persist:languageLocale', JSON.stringify({locale: '"de-DE"'})));
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('<b>Hallo</b>');
  const requests = backend.getRequests(translationsApiPath);
  expect(requests.map(({query}) => query)).toEqual([
    {project: 'ridadu-rer-orovazi', folder: expect.any(String), locale: 'de-DE'},
  ]);
  expect(requests[0]!.headers).not.toHaveProperty('authorization');
});

test('translations that failed to load are loaded when the worker returns to the app', async ({page, backend}) => {
  backend.patchState({translations: {'it-IT': {appNamePrelive: 'Ciao'}}});
  backend.scriptResponse({path: translationsApiPath, times: 3, drop: true});
  await page.addInitScript(() => localStorage.setItem('persist:languageLocale', JSON.stringify({locale: '"it-IT"'})));
  await page.goto('/');
  // The heading can only change after a fourth request, since the first three are dropped.
  await expect.poll(() => backend.getRequests(translationsApiPath), {timeout: 20_000}).toHaveLength(3);
  await expect(async () => {
    // The app may not have noticed the last failure yet, so retry.
    await backgroundAndResumeApp(page);
    await expect(page.getByRole('heading')).toHaveText('Ciao', {timeout: 1000});
  }).toPass();
});

test.describe('in a browser set to German', () => {
  test.use({locale: 'de-DE'});

  for (const [problem, response] of [
    ['an invalid translation', {reply: {code: 0, data: {texts: {appNamePrelive: '{broken'}}}}],
    ['no connection', {drop: true}],
  ] as const) {
    test(`with ${problem}, the app uses the built-in English strings`, async ({page, backend}) => {
      backend.scriptResponse({path: translationsApiPath, ...response});
      // Both listeners are registered before the navigation, or a fast response could be missed.
      // Only one of them applies to each case, and `Promise.any` ignores the other one's later
      // timeout.
      const answered = page.waitForEvent('requestfinished', request => request.url().includes(translationsApiPath));
      const failed = page.waitForEvent('requestfailed', request => request.url().includes(translationsApiPath));
      await page.goto('/');
      await Promise.any([answered, failed]);
      await expect(page.getByRole('heading')).toHaveText('Lumora Prelive');
      await expect
        .poll(() => new Set(backend.getRequests(translationsApiPath).map(({query}) => query.locale)))
        .toEqual(new Set(['en-US']));
      await expect.poll(() => backend.getRequests('/charger/appOpened')[0]?.query.language).toBe('en-US');
    });
  }
});
