/*
 * Follows a bug report from the floating button to the files that the fake backend stores, and
 * covers rejected reports, dragging the button and the gallery views. `beforeEach` switches the
 * button on through feature flags, so each test starts with that patch in the backend. The tests
 * act through the page and then compare what `backend` received or kept. Scripted responses have
 * to be registered before the click that triggers the request. Screenshots are checked by reading
 * single pixels inside the browser.
 */
import type {Page} from '@playwright/test';

import type {ReceivedRequest} from '../devBackend/DevControls';
import {expectAccessible} from './expectAccessible';
import {expect, test} from './fixtures';
import {openSettings} from './openSettings';
import {waitForWorkerOnMap} from './waitForWorkerOnMap';

const getBugButton = (page: Page) => page.locator('#bug-button-container');
const getSendButton = (page: Page) => page.getByRole('button', {name: 'Send report'});
const getDialogMessage = (page: Page) => page.getByTestId($tid.components.Dialog.message);
const bugButtonPositionStorageKey = '@bugReporter/BUBBLE_POSITION';

const serviceDeskApiPath = '/service-desk';
const attachmentUploadApiPath = `${serviceDeskApiPath}/servicedesk/2/attachTemporaryFile`;

// The token set here is the one that the first test expects in the `authorization` header.
test.beforeEach(({backend}) =>
  backend.patchState({
    charger_flags_with_auth: {bugReporter: {is_bug_button_enabled: true, service_desk_token: 'desk-1'}},
  }),
);

/**
 * Returns right after the click on the send button, so the caller has to wait for the outcome.
 */
async function reportBug(page: Page, text: string) {
  await getBugButton(page).click();
  await page.getByRole('textbox').fill(text);
  await getSendButton(page).click();
}

/**
 * Returns the red, green and blue values of a pixel in the screenshot. `x` and `y` are screen coordinates. They're
 * converted, because the screenshot can have a different resolution.
 */
const getScreenshotColorAt = (page: Page, uri: string, x: number, y: number) =>
  page.evaluate(
    async ([address, left, top]) => {
      const picture = await createImageBitmap(await (await fetch(address)).blob());
      const canvas = new OffscreenCanvas(picture.width, picture.height).getContext('2d')!;
      canvas.drawImage(picture, 0, 0);
      // If the picture is 824 pixels wide and the window 412, the scale is 2 and `x` 206 reads
      // column 412. The same factor is used for `y`, so the picture must have the proportions of
      // the screen.
      const scale = picture.width / innerWidth;
      // A pixel has four values. The slice drops the last one, the opacity.
      return Array.from(canvas.getImageData(left * scale, top * scale, 1, 1).data.slice(0, 3));
    },
    [uri, x, y] as const,
  );

/**
 * Leaves out the width and height, so that `toEqual` can compare the position alone. The button
 * must be visible, because there is no bounding box otherwise.
 */
const getBugButtonPosition = async (page: Page) => {
  const {x, y} = (await getBugButton(page).boundingBox())!;
  return {x, y};
};

test('a worker files a bug report with a screenshot of the map', async ({page, backend, openAs}) => {
  await openAs('contractor');
  await waitForWorkerOnMap(page);
  await getBugButton(page).click();
  const pictures = page.getByRole('img', {name: 'Screenshot'});
  await expect(pictures).toHaveCount(1);
  const uri = (await pictures.getAttribute('src'))!;
  // The point is the middle of a 412 x 892 screen, where the map must show something clearly blue.
  // That's why the test waits for the worker on the map before it opens the report.
  const [red, , blue] = await getScreenshotColorAt(page, uri, 206, 446);
  expect(blue! - red!).toBeGreaterThan(150);
  // The screenshot must not contain the red bug button.
  const [buttonRed, buttonGreen] = await getScreenshotColorAt(page, uri, 372, 486);
  // The point is the center of the button in its initial place. Red and green would be far apart
  // there if the button had been captured.
  expect(Math.abs(buttonRed! - buttonGreen!)).toBeLessThan(40);
  await expect(getBugButton(page)).toBeHidden();
  await expectAccessible(page);

  await getSendButton(page).click();
  await expect(page.getByText('Please add a description')).toBeVisible();
  expect(backend.getRequests(`${serviceDeskApiPath}/request`)).toEqual([]);
  await page.getByRole('textbox').fill('x');
  await expect(page.getByText('Please add a description')).toBeHidden();
  // The double click must still create one ticket, which the list of paths below confirms with its
  // single `/request`.
  await getSendButton(page).dblclick();
  await expect(page.getByText('Your report has been sent')).toBeVisible();
  await expectAccessible(page);

  // The order matters: the ticket comes first, then the two uploads, and the files are attached to
  // ticket 1 last.
  const sent = backend.getRequests().filter(({path}) => path.startsWith(serviceDeskApiPath));
  expect(sent.map(({path}) => path)).toEqual([
    `${serviceDeskApiPath}/request`,
    attachmentUploadApiPath,
    attachmentUploadApiPath,
    `${serviceDeskApiPath}/request/1/attachment`,
  ]);
  expect(sent[0]).toMatchObject({
    headers: {authorization: 'desk-1', 'x-atlassian-token': 'no-check'},
    body: {
      serviceDeskId: '2',
      requestTypeId: '2116',
      requestFieldValues: {
        summary: 'Internal bug report - Charger Android (Prelive)',
        description: expect.stringMatching(/^x\n\nApp version: \S+ \(\S+\)\nReported by Milda Rask$/),
        labels: ['charger_app'],
      },
    },
  });
  expect(sent[1]!.headers['x-experimentalapi']).toBe('opt-in');
  const parts = (request: ReceivedRequest) => request.body as {fileName: string; type: string}[];
  // Three files travel in two uploads. The sizes are sorted because either upload can arrive
  // first.
  expect(
    sent
      .slice(1, 3)
      .map(request => parts(request).length)
      .sort(),
  ).toEqual([1, 2]);
  const [reported] = Object.values(backend.liveState.bug_reports);
  // The last segment of an attachment URL is the key of the stored file, so a URL ending in `/7`
  // leads to file 7.
  const files = reported!.attachments.map(url => backend.files.get(Number(url.split('/').at(-1)))!);
  expect(files.map(({fileName}) => fileName)).toEqual([
    expect.stringMatching(/^screenshot-1-[a-z]{10}\.png$/),
    expect.stringMatching(/^redux-store-[a-z]{10}\.json$/),
    expect.stringMatching(/^device-info-[a-z]{10}\.json$/),
  ]);
  // The second file is the saved app state. The tokens must be masked in it, while ordinary data
  // such as the first name stays readable.
  const state = JSON.parse(files[1]!.content.toString());
  expect(state.session.credentials).toMatchObject({accessToken: '<retracted>', refreshToken: '<retracted>'});
  expect(state.profile.userProfile.first_name).toBe('Milda');

  await page.getByTestId($tid.components.BottomModal.primaryButton).click();
  await expect(getBugButton(page)).toBeVisible();
});

test('a rejected bug report can be sent again, unless only its files are missing', async ({page, backend, openAs}) => {
  await openAs('mechanic');
  // This rejection is used up by the first attempt, so the second one below gets as far as the
  // uploads.
  backend.scriptResponse({path: `${serviceDeskApiPath}/request`, status: 401, text: '{}'});
  await reportBug(page, 'x');
  await expect(getDialogMessage(page)).toHaveText("Invalid FF value for 'bugReporter.service_desk_token'");
  await expect.poll(() => backend.getRequests(`${serviceDeskApiPath}/request`)).toHaveLength(1);
  await page.getByText('Dismiss', {exact: true}).click();
  // The text and the screenshot must survive the error, or the worker would have to start over.
  await expect(page.getByRole('textbox')).toHaveValue('x');
  await expect(page.getByRole('img', {name: 'Screenshot'})).toHaveCount(1);

  // Both uploads of the report have to fail, hence two times. The ticket is then created without
  // attachments.
  backend.scriptResponse({path: attachmentUploadApiPath, times: 2, status: 401, text: '{}'});
  await getSendButton(page).click();
  await expect(getDialogMessage(page)).toHaveText(/^Failed to attach file\(s\) to ticket: Invalid FF value/);
  await expect.poll(() => Object.values(backend.liveState.bug_reports)).toMatchObject([{attachments: []}]);
  await page.getByText('Back', {exact: true}).click();
  // The ticket already exists, so the form must be gone. Sending again would create a second
  // ticket.
  await expect(getSendButton(page)).toHaveCount(0);
});

test('a worker can report a bug while an error dialog is open', async ({page, backend}) => {
  // The login fails in this test, so the button has to be enabled by the flags that apply without
  // it.
  backend.patchState({charger_flags_without_auth: {bugReporter: {is_bug_button_enabled: true}}});
  await page.goto('/');
  await page.getByTestId($tid.screens.LoginScreen.usernameInput).fill('mechanic');
  await page.getByTestId($tid.screens.LoginScreen.passwordInput).fill('wrong');
  await page.keyboard.press('Enter');
  await expect(getDialogMessage(page)).toBeVisible();
  await getBugButton(page).click();
  // The error dialog is still open and can hide the form from role queries, so hidden elements are
  // included. After the dialog is dismissed, the text box is found without that option.
  await expect(page.getByRole('img', {name: 'Screenshot', includeHidden: true})).toHaveCount(1);
  await page.getByText('Dismiss').click();
  await page.getByRole('textbox', {name: 'I see this'}).fill('x');
});

test('the bug button stays where the worker drags it and can be turned off', async ({page, openAs}) => {
  await openAs('mechanic');
  await expect.poll(() => getBugButtonPosition(page)).toEqual({x: 412 - 64, y: 462});
  // Grabs the button 24 pixels from its left and top edges: 372 - 348 and 486 - 462.
  await page.mouse.move(412 - 40, 486);
  await page.mouse.down();
  // Move a little first, because the button doesn't follow the first few pixels of a drag.
  await page.mouse.move(412 - 55, 501, {steps: 15});
  await page.mouse.move(0, 890, {steps: 30});
  // While it's dragged, the button stops at the screen edges. The pointer ends at y 890, but the
  // top of the button stays at 892 - 48 = 844.
  await expect.poll(() => getBugButtonPosition(page)).toEqual({x: 0, y: 892 - 48});
  await page.mouse.up();
  // Dragging the button must not open the bug report. Wait, because the report takes a moment to open.
  await page.waitForTimeout(500);
  await expect(getSendButton(page)).toBeHidden();
  await page.reload();
  // After a reload the button keeps its corner but sits 16 pixels away from both edges.
  await expect.poll(() => getBugButtonPosition(page)).toEqual({x: 16, y: 892 - 64});
  await page.setViewportSize({width: 360, height: 640});
  await page.reload();
  // The earlier y of 828 would be below a screen of 640, so the button is moved up to 576.
  await expect.poll(() => getBugButtonPosition(page)).toEqual({x: 16, y: 640 - 64});
  // An unreadable stored position must not break the button. It returns to the right side, at 360
  // - 64 = 296.
  await page.evaluate(key => localStorage.setItem(key, 'nope'), bugButtonPositionStorageKey);
  await page.reload();
  await expect.poll(() => getBugButtonPosition(page)).toEqual({x: 360 - 64, y: 404});

  await openSettings(page);
  const toggle = page.getByTestId($tid.screens.SettingsScreen.bugButtonToggle);
  await toggle.click();
  await expect(getBugButton(page)).toBeHidden();
  await expect(toggle).not.toBeChecked();
  await toggle.click();
  await expect(getBugButton(page)).toBeVisible();

  // Opened by its address instead of the button, the form has no screenshot.
  await page.goto('/bug-reporter');
  await expect(getSendButton(page)).toBeVisible();
  await expect(page.getByRole('img', {name: 'Screenshot'})).toHaveCount(0);
  await expect(getBugButton(page)).toBeHidden();
  await page.getByRole('button', {name: 'Navigate back'}).click();
  await expect(getBugButton(page)).toBeVisible();
});

test('the gallery shows the bug reporter views that the app itself never opens', async ({page}) => {
  await page.goto('/kit-gallery/bug-reporter');
  await expectAccessible(page);
  await page.getByText('Logs for engineers').click();
  await expect(page.getByRole('radio', {name: 'Logs for engineers'})).toBeChecked();
  await page.getByText('Technical/UI').click();
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(1);
  await page.getByText('Continue').click();
  await expect(page.getByLabel('I see this, but I was expecting...')).toBeVisible();
  await page.getByRole('button', {name: 'Help'}).click();
  await expect(page.getByText('A good report')).toBeVisible();
  // `last()` takes the final back button in the document, so it works even if the views underneath
  // still have theirs.
  await page.getByRole('button', {name: 'Navigate back'}).last().click();
  await page.getByRole('button', {name: 'Navigate back'}).last().click();

  await page.getByRole('button', {name: 'Draw on a picture'}).click();
  await expect(page.getByText('Swipe to draw')).toBeVisible();
  const draw = async () => {
    await page.mouse.move(100, 700);
    await page.mouse.down();
    await page.mouse.move(300, 700, {steps: 10});
    await page.mouse.up();
  };
  // Clearing the only line must take the save button away again, so a second line is drawn before
  // saving.
  await draw();
  await page.getByText('Clear').click();
  await expect(page.getByText('SAVE')).toBeHidden();
  await draw();
  await page.getByText('SAVE').click();
  const uri = (await page.getByRole('img', {name: 'Screenshot'}).getAttribute('src'))!;
  // The line runs from x 100 to 300 at y 700, so this point is in its middle and must be red in
  // the saved picture.
  const [red, green] = await getScreenshotColorAt(page, uri, 200, 700);
  expect(red! - green!).toBeGreaterThan(100);
});
