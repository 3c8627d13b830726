import type {Page} from '@playwright/test';

import {expect, test} from './fixtures';
import {pressBackButton} from './pressBackButton';
import {swipe} from './swipe';
import {selectVehicleByCode} from './typeVehicleCode';
import {upsertTestVehicle} from './upsertTestVehicle';

/** Opens a vehicle's card on the map. `getTop` returns the position of its upper edge in pixels. */
async function openVehicleCard(page: Page) {
  await selectVehicleByCode(page, '123456');
  const handle = page.getByTestId('components.BottomSheet.handle').first();
  const getTop = () => handle.evaluate(element => Math.round(element.getBoundingClientRect().top));
  await expect.poll(getTop).toBe(892 - 290);
  return {handle, getTop};
}

test('a map sheet opens collapsed without blocking the map, and scrolls only when expanded', async ({page}) => {
  await page.goto('/kit-gallery/sheets');
  const handle = page.getByTestId('components.BottomSheet.handle').first();
  const state = page.getByTestId('gallery.sheet.state');
  const scroll = page.getByTestId('gallery.sheet.scroll');
  const scrollTop = () => scroll.evaluate(element => element.scrollTop);
  const getTop = async () => Math.round((await handle.boundingBox())!.y);

  await page.getByTestId('gallery.sheets.map').click();
  await expect.poll(getTop).toBe(892 - 290);
  await page.getByTestId('gallery.sheets.behind').click();
  await expect(page.getByTestId('gallery.sheets.behind')).toHaveText('pressed 1 times');

  await swipe(page, [200, 800], [200, 300]);
  await expect(state).toContainText('Expanded');
  expect(await getTop()).toBe(58);
  expect(await scrollTop()).toBe(0);
  await swipe(page, [200, 700], [200, 300]);
  await expect.poll(scrollTop).toBeGreaterThan(200);
  expect(await getTop()).toBe(58);

  await page.getByTestId('components.BottomSheet.close').first().click();
  await expect.poll(getTop).toBe(892);
});

test('a map sheet can open expanded, and is collapsed by its content or by a press on the backdrop', async ({page}) => {
  await page.goto('/kit-gallery/sheets');
  const state = page.getByTestId('gallery.sheet.state');
  await page.getByTestId('gallery.sheets.expanded').click();
  await expect(state).toHaveText('Expanded, minimised 0 times');
  await page.getByTestId('gallery.sheet.minimize').click();
  await expect(state).toHaveText('Collapsed, minimised 1 times');
  await swipe(page, [200, 615], [200, 200]);
  await expect(state).toContainText('Expanded');
  await page.mouse.click(200, 20);
  await expect(state).toContainText('Collapsed');
  await expect(state).toBeInViewport();
});

test('a map sheet does not move when the browser scrolls an element into view', async ({page}) => {
  await page.goto('/kit-gallery/sheets');
  const handle = page.getByTestId('components.BottomSheet.handle').first();
  const getTop = async () => Math.round((await handle.boundingBox())!.y);
  await page.getByTestId('gallery.sheets.map').click();
  await expect.poll(getTop).toBe(892 - 290);
  await page.getByTestId('gallery.sheet.minimize').evaluate(element => element.scrollIntoView());
  expect(await getTop()).toBe(892 - 290);
});

test('a map sheet also opens if the worker presses its button before the first frame is drawn', async ({
  page,
  openAs,
}) => {
  await page.addInitScript(() => {
    const requestFrame = window.requestAnimationFrame.bind(window);
    const released = new Promise(resolve => window.addEventListener('releaseFrames', resolve));
    window.requestAnimationFrame = callback => {
      void released.then(() => requestFrame(callback));
      return 0;
    };
  });
  await openAs('contractor');
  await page.getByTestId($tid.components.AppBar.actionButtonSecondary).click();
  await page.evaluate(() => window.dispatchEvent(new Event('releaseFrames')));
  await expect(page.getByText('Vehicle list')).toBeInViewport();
});

test('a map sheet keeps its place while another screen hides it', async ({page, backend, openAs}) => {
  upsertTestVehicle(backend, {vehicle_tasks: [{task_type: 'battery_swap'}]});
  await openAs('contractor');
  const {handle, getTop} = await openVehicleCard(page);
  await page.getByTestId(`${$tid.components.VehicleTaskList.taskItem}.battery_swap`).press('Enter');
  await expect(handle).toBeHidden();
  expect(await getTop()).toBe(892 - 290);
});

test("a vehicle's card closes although the worker is swiping on it", async ({page, backend, openAs}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  const {getTop} = await openVehicleCard(page);
  await page.evaluate(() => {
    const pressBackButton = () => window.dispatchEvent(new Event('hardwareBackPress', {cancelable: true}));
    window.addEventListener('touchmove', pressBackButton, {once: true});
  });
  await swipe(page, [200, 800], [200, 600]);
  await expect.poll(getTop).toBe(892);
});

test("a vehicle's card stays closed if the worker moves their finger only after it has closed", async ({
  page,
  backend,
  openAs,
}) => {
  upsertTestVehicle(backend);
  await openAs('contractor');
  const {getTop} = await openVehicleCard(page);
  const browser = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', y: number) =>
    browser.send('Input.dispatchTouchEvent', {type, touchPoints: [{x: 200, y}]});
  await touch('touchStart', 620);
  await pressBackButton(page);
  await expect.poll(getTop).toBe(892);
  for (let y = 620; y > 500; y -= 10) {
    await touch('touchMove', y);
    expect(await getTop()).toBe(892);
  }
});
