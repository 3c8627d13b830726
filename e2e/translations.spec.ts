import {expect, test} from './fixtures';

const translationsPath = '/translations/getTexts';

test('the texts of the server correct the built-in ones, in the language that was chosen', async ({page, backend}) => {
  backend.patchState({translations: {'en-US': {appNamePrelive: 'English'}, 'de-DE': {appNamePrelive: '<b>Hallo</b>'}}});
  await page.addInitScript(() => localStorage.setItem('persist:languageLocale', JSON.stringify({locale: '"de-DE"'})));
  await page.goto('/');
  await expect(page.getByRole('heading')).toHaveText('<b>Hallo</b>');
  const requests = backend.getRequests(translationsPath);
  expect(requests.map(({query}) => query)).toEqual([
    {project: 'ridadu-rer-orovazi', folder: expect.any(String), locale: 'de-DE'},
  ]);
  expect(requests[0]!.headers).not.toHaveProperty('authorization');
});

test.describe('in a browser that speaks German', () => {
  test.use({locale: 'de-DE'});

  for (const [what, answer] of [
    ['a broken text', {reply: {code: 0, data: {texts: {appNamePrelive: '{broken'}}}}],
    ['no connection', {drop: true}],
  ] as const) {
    test(`${what} leaves the built-in English one`, async ({page, backend}) => {
      backend.scriptResponse({path: translationsPath, ...answer});
      const answered = page.waitForEvent('requestfinished', request => request.url().includes(translationsPath));
      const failed = page.waitForEvent('requestfailed', request => request.url().includes(translationsPath));
      await page.goto('/');
      await Promise.any([answered, failed]);
      await expect(page.getByRole('heading')).toHaveText('Lumora Prelive');
      await expect
        .poll(() => new Set(backend.getRequests(translationsPath).map(({query}) => query.locale)))
        .toEqual(new Set(['en-US']));
      await expect.poll(() => backend.getRequests('/charger/appOpened')[0]?.query.language).toBe('en-US');
    });
  }
});
