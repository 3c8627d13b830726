import type {DevControls} from '../devBackend/DevControls';
import {expect, test} from './fixtures';
import {login} from './login';
import {openSettings} from './openSettings';
import {pressBackButton} from './pressBackButton';

const playStoreUrl = 'https://play.google.com/store/apps/details?id=com.example.lumora.charger';

const getSessionRequestPaths = (backend: DevControls) =>
  backend
    .getRequests()
    .map(({path}) => path)
    .filter(path => /^\/charger\/(appOpened|authenticate|getAccessToken|profile|logout)$/.test(path));

test('a worker logs in, stays logged in after a reload and logs out', async ({page, backend}) => {
  await page.goto('/');
  await expect(page.getByTestId('screens.LoginScreen.loginButton.disabled')).toBeVisible();
  await login(page, 'admin');
  await openSettings(page);
  await expect(page.getByTestId('screens.SettingsScreen.name')).toContainText('Adam Lindqvist');
  await expect
    .poll(() => getSessionRequestPaths(backend))
    .toEqual(['/charger/appOpened', '/charger/authenticate', '/charger/getAccessToken', '/charger/profile']);
  const [refreshToken] = Object.keys(backend.getState().refresh_tokens);
  expect(backend.getRequests('/charger/authenticate')[0]!.headers).not.toHaveProperty('authorization');
  expect(backend.getRequests('/charger/getAccessToken')[0]!.body).toEqual({refresh_token: refreshToken});
  expect(backend.getRequests('/charger/profile')[0]!.headers.authorization).toMatch(/^Bearer ./);

  await page.reload();
  await openSettings(page);
  await expect(page.getByTestId('screens.SettingsScreen.name')).toContainText('Adam Lindqvist');
  await expect.poll(() => backend.getRequests('/charger/getAccessToken')).toHaveLength(2);

  await page.getByTestId('screens.SettingsScreen.logoutButton').click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible();
  const [logout] = backend.getRequests('/charger/logout');
  expect(logout).toMatchObject({body: {refresh_token: refreshToken}, headers: {authorization: /^Bearer ./}});
  const flagCalls = () =>
    backend.getRequests('/target/getRentalChargerAppParameters').filter(({at}) => at > logout!.at);
  await expect.poll(flagCalls).toMatchObject([{query: {event_key: 'charger_flags_without_auth'}}]);
  expect(flagCalls()[0]!.headers).not.toHaveProperty('authorization');

  backend.clearRequests();
  await page.reload();
  await expect(page.getByTestId('screens.LoginScreen.resetPasswordButton')).toBeVisible();
  await expect.poll(() => getSessionRequestPaths(backend)).toEqual(['/charger/appOpened']);
});

test('a rejected login shows the reason each time and keeps the input', async ({page, backend}) => {
  await page.goto('/');
  await page.getByTestId('screens.LoginScreen.usernameInput').fill('patrol');
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('wrong');
  const signIn = page.getByTestId('screens.LoginScreen.loginButton.enabled');
  const dialog = {
    title: page.getByTestId('components.Dialog.title'),
    message: page.getByTestId('components.Dialog.message'),
    dismiss: page.getByTestId('components.Dialog.secondaryButton'),
  };
  for (const attempt of [1, 2]) {
    await signIn.click();
    await expect(dialog.title).toHaveText('Invalid credentials');
    await expect(dialog.message).toHaveText('Wrong username or password');
    await expect.poll(() => backend.getRequests('/charger/authenticate')).toHaveLength(attempt);
    await dialog.dismiss.click();
    await expect(dialog.title).toBeHidden();
  }
  await expect(page.getByTestId('screens.LoginScreen.usernameInput')).toHaveValue('patrol');
  await expect(page.getByTestId('screens.LoginScreen.passwordInput')).toHaveValue('wrong');

  backend.scriptResponse({
    path: '/charger/authenticate',
    reply: {
      code: 211,
      message: 'INVALID_CREDENTIALS',
      error_data: {title: 'Account locked', text: 'Call your shift lead'},
    },
  });
  await signIn.click();
  await expect(dialog.title).toHaveText('Account locked');
  await expect(dialog.message).toHaveText('Call your shift lead');
});

test('a worker stays logged out if the app cannot fetch an access token', async ({page, backend}) => {
  await page.goto('/');
  backend.scriptResponse({path: '/charger/getAccessToken', times: 3, status: 500, text: 'down'});
  await page.getByTestId('screens.LoginScreen.usernameInput').fill('patrol');
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Password1');
  await page.getByTestId('screens.LoginScreen.loginButton.enabled').click();
  await expect(page.getByTestId('components.Dialog.title')).toBeVisible();
  backend.clearRequests();
  await page.reload();
  await expect(page.getByTestId('screens.LoginScreen.resetPasswordButton')).toBeVisible();
  await expect.poll(() => getSessionRequestPaths(backend)).toEqual(['/charger/appOpened']);
});

test.describe('an unsupported app version', () => {
  test.use({allowedHosts: ['play.google.com']});

  test('only offers a link to the app store', async ({page, context, backend}) => {
    await login(page, 'admin');
    backend.patchState({app_version_state: 'invalid'});
    backend.clearRequests();
    await page.reload();
    await expect(page.getByTestId('screens.DisabledScreen.root')).toBeVisible();
    await expect(page.getByTestId('components.Dialog.title')).toHaveText('Uh-oh');
    await expect(page.getByTestId('components.Dialog.secondaryButton')).toBeHidden();
    for (const _press of [1, 2]) {
      const opened = context.waitForEvent('page');
      await page.getByTestId('components.Dialog.primaryButton').click();
      expect((await opened).url()).toBe(playStoreUrl);
    }
    await expect.poll(() => getSessionRequestPaths(backend)).toEqual(['/charger/appOpened']);

    backend.patchState({app_version_state: 'deprecated'});
    await page.reload();
    await openSettings(page);
    await expect(page.getByTestId('screens.SettingsScreen.name')).toBeVisible();
  });
});

test('a worker resets a forgotten password with the link from the email', async ({page, backend}) => {
  const request = {
    email: page.getByTestId('screens.RequestPasswordResetScreen.emailInput'),
    submit: page.getByTestId('screens.RequestPasswordResetScreen.submitButton'),
    success: page.getByTestId('screens.RequestPasswordResetScreen.successMessage'),
  };
  await page.goto('/');
  await page.getByTestId('screens.LoginScreen.resetPasswordButton').click();
  await request.email.fill(' Adam.Lindqvist@Example.com');
  await request.submit.click();
  await expect(request.success).toBeVisible();
  await expect(request.submit).toBeHidden();
  await expect
    .poll(() => backend.getRequests('/charger/requestPasswordReset'))
    .toMatchObject([{body: {email: ' Adam.Lindqvist@Example.com'}}]);
  expect(backend.getRequests('/charger/requestPasswordReset')[0]!.headers).not.toHaveProperty('authorization');
  await page.getByTestId('components.AppBarButton.actionButtonContainer').last().click();
  await page.getByTestId('screens.LoginScreen.resetPasswordButton').click();
  await expect(request.submit).toBeVisible();
  await expect(request.success).toBeHidden();

  const [token] = Object.keys(backend.getState().password_reset_requests);
  const reset = (name: string) => page.getByTestId(`screens.ResetPasswordScreen.${name}`);
  await page.goto(`/reset-password?token=${token}`);
  await reset('passwordInput').fill('abc');
  await reset('passwordRepeatInput').fill('abc');
  await reset('submitButton').click();
  await expect(page.getByTestId('components.Dialog.message')).toHaveText('Password is too short');
  await page.getByTestId('components.Dialog.secondaryButton').click();

  backend.clearRequests();
  backend.scriptResponse({path: '/charger/resetPassword', delayMs: 1000});
  await reset('passwordInput').fill('Another1pass');
  await reset('passwordRepeatInput').fill('Another1pass');
  await reset('submitButton').dblclick();
  await expect(reset('successMessage')).toBeVisible();
  await expect.poll(() => backend.getRequests('/charger/resetPassword')).toHaveLength(1);
  await expect(page.getByTestId('components.Dialog.view')).toBeHidden();

  await reset('toLoginButton').click();
  await page.getByTestId('screens.LoginScreen.usernameInput').fill('admin');
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Another1pass');
  await page.getByTestId('screens.LoginScreen.loginButton.enabled').click();
  await openSettings(page);
  await expect(page.getByTestId('screens.SettingsScreen.name')).toContainText('Adam Lindqvist');
});

test('a logged-in worker who opens a password reset link can go back, or is logged out after the reset', async ({
  page,
  backend,
}) => {
  await login(page, 'patrol');
  backend.scriptResponse({path: '/charger/resetPassword', reply: {code: 0, data: {}}});
  const link = '/reset-password?token=any&screen=LoginScreen';
  await page.goto(link);
  await page.getByLabel('Back').click();
  await expect(page.getByTestId('screens.ResetPasswordScreen.view')).toBeHidden();
  await page.goto(link);
  await page.getByTestId('screens.ResetPasswordScreen.passwordInput').fill('Another1pass');
  await page.getByTestId('screens.ResetPasswordScreen.passwordRepeatInput').fill('Another1pass');
  await page.getByTestId('screens.ResetPasswordScreen.submitButton').click();
  await page.getByTestId('screens.ResetPasswordScreen.toLoginButton').click();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible();
  await expect(page.getByTestId('screens.ResetPasswordScreen.view')).toBeHidden();
  await expect.poll(() => backend.getState().refresh_tokens).toEqual({});
});

test('a worker confirms or closes the pending agreements', async ({page, backend}) => {
  backend.reset({scenario: 'agreements'});
  await login(page, 'patrol');
  const sheet = page.getByTestId('components.BottomModal.view');
  const title = page.getByTestId('components.BottomModal.title');
  const confirm = sheet.getByRole('button', {name: 'I have read this'});
  await expect(title).toHaveText('Safety on the road');
  backend.scriptResponse({path: '/charger/saveAgreement', reply: {code: 1, message: 'NO'}});
  await confirm.click();
  await expect.poll(() => backend.getRequests('/charger/saveAgreement')).toHaveLength(1);
  await expect(confirm).toHaveAttribute('aria-busy', 'false');
  backend.scriptResponse({path: '/charger/saveAgreement', delayMs: 1500});
  backend.clearRequests();
  await confirm.click();
  await expect.poll(() => backend.getRequests('/charger/saveAgreement')).toHaveLength(1);
  // The back button would close the document, but the worker has already confirmed it.
  await pressBackButton(page);
  await expect(title).toHaveText('Your location during the shift');
  // The dialog ignores presses immediately after the document has changed, because they could belong to a double tap.
  await page.waitForTimeout(1000);
  await page.getByTestId('components.BottomSheet.close').click();
  await expect(sheet).toBeHidden();
  await expect
    .poll(() => Object.values(backend.getState().agreement_answers).map(({state}) => state))
    .toEqual(['confirmed', 'closed']);
  expect(backend.getRequests('/charger/saveAgreement')).toHaveLength(2);
});

test('the next worker never sees the profile of the previous one', async ({page, backend}) => {
  await login(page, 'admin');
  backend.patchState({
    refresh_tokens: Object.fromEntries(Object.keys(backend.getState().refresh_tokens).map(token => [token, null])),
  });
  await page.reload();
  await expect(page.getByTestId('screens.LoginScreen.view')).toBeVisible({timeout: 15_000});

  backend.scriptResponse({path: '/charger/profile', delayMs: 2000});
  await page.getByTestId('screens.LoginScreen.usernameInput').fill('patrol');
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Password1');
  const signIn = page.getByTestId('screens.LoginScreen.loginButton.enabled');
  await signIn.click();
  await expect.poll(() => backend.getRequests('/charger/profile').length).toBeGreaterThan(1);
  await expect(signIn).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByTestId('screens.SettingsScreen.name')).toContainText('Tomas Verne');
});

test('a late response to restoring the old session does not affect a new login', async ({page, backend}) => {
  await login(page, 'admin');
  await page.evaluate(() => localStorage.removeItem('persist:profile'));
  backend.scriptResponse({path: '/charger/getAccessToken', delayMs: 4000});
  const restore = page.waitForRequest(/getAccessToken/);
  await page.reload();
  await expect.poll(() => backend.getRequests('/charger/getAccessToken')).toHaveLength(2);
  await page.getByTestId('screens.LoginScreen.usernameInput').fill('patrol');
  await page.getByTestId('screens.LoginScreen.passwordInput').fill('Password1');
  const signIn = page.getByTestId('screens.LoginScreen.loginButton.enabled');
  await expect(signIn).toHaveAttribute('aria-busy', 'true');
  await signIn.click();
  await (await restore).response();
  await expect(page.getByTestId('screens.SettingsScreen.name')).toContainText('Tomas Verne');
  const patrolToken = backend.getRequests('/charger/getAccessToken').at(-1)!.body;
  await page.reload();
  await expect.poll(() => backend.getRequests('/charger/getAccessToken').at(3)?.body).toEqual(patrolToken);
});
