import type {Page} from '@playwright/test';

import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';
import {replaceDeployPhotos} from './replaceDeployPhotos';
import {waitForWorkerOnMap} from './waitForWorkerOnMap';

test.use(fakeCameraOptions);

const {AppBar, Dialog, MenuView} = $tid.components;

test('a deploy photo is shown on the map and in the gallery, and its details link back to the map', async ({
  page,
  backend,
  openAs,
}) => {
  backend.reset({scenario: 'vehicles-0'});
  const spot = Object.values(backend.getState().deployment_spots)[0]!;
  const now = Math.floor(Date.now() / 1000);
  backend.patchState({
    deploy_sessions: {
      999: {
        id: 999,
        city_id: spot.city_id,
        city_area_id: spot.id,
        lat: spot.lat,
        lng: spot.lng,
        photo_url: '/__photos/newest.png',
        created: now,
        charger_id: 7,
        charger_first_name: 'Ada',
        charger_last_name: 'Park',
        vehicles: [{vehicle_uuid: '123-456', vehicle_type: 'scooter', task_type: 'deploy', task_state: 'closed'}],
      },
    },
  });
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId(MenuView.items.deployment).click();
  const photos = page.getByLabel('Deployment photo');
  await expect(photos.first()).toBeVisible({timeout: 20_000});
  await page.getByText('All photos').click();
  await expect(page.getByText('Deployment photos')).toBeVisible();

  const path = '/deploySession/getSessionDetail';
  backend.scriptResponse({path, reply: {code: 400, message: 'NO', error_data: {title: 'Refused', text: 'Not now'}}});
  const newest = page.getByTestId($tid.components.AppScreen.view).getByLabel('Deployment photo').first();
  await newest.click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Refused');
  await page.getByTestId(Dialog.secondaryButton).click();
  backend.scriptResponse({path, delayMs: 20_000});
  await newest.click();
  await page.getByTestId(AppBar.actionButtonContainer).last().click({timeout: 5000});
  await newest.click();
  await expect(page.getByTestId(AppBar.title).last()).toHaveText(spot.name!);
  await expect(page.getByText('1 vehicle deployed')).toBeVisible();
  await expect(page.getByText('Ada Park')).toBeVisible();
  await expectRequestBodies(backend, path, [{session_id: 999}, {session_id: 999}, {session_id: 999}]);

  await page.getByTestId(AppBar.actionButtonSecondary).last().click();
  await expect(page.getByText('List of deployed vehicles')).toBeVisible();
  await expectAccessible(page);
  await page.getByText('Show on a map').click();
  await expect(page.getByText('List of deployed vehicles')).toHaveCount(0);
  await expect(photos.first()).toBeVisible();
});

/** Returns an array that collects the name of each photo the page requests. */
function recordRequestedPhotoNames(page: Page): string[] {
  const names: string[] = [];
  page.on('request', request => {
    const [, name] = /\/__photos\/(.+)\.png$/.exec(request.url()) ?? [];
    if (name) names.push(name);
  });
  return names;
}

test('the map downloads a photo when its position comes close to the visible area', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  const [lat, lng] = [54.6885, 25.2797];
  // The app requests the newest photos first. "here" is the oldest one. If the map requested all photos, "here" would
  // come last.
  replaceDeployPhotos(backend, {
    otherSideOfTown: {lat, lng: lng + 0.1},
    nextQuarter: {lat, lng: lng + 0.02},
    here: {lat, lng},
  });
  const requested = recordRequestedPhotoNames(page);
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId(MenuView.items.deployment).click();
  await waitForWorkerOnMap(page);
  await expect.poll(() => requested).toEqual(['here']);

  const nextPhoto = page.locator('img[src$="nextQuarter.png"]');
  const drag = async () => {
    await page.mouse.move(400, 600);
    await page.mouse.down();
    await page.mouse.move(20, 600, {steps: 5});
  };
  await drag();
  await expect.poll(() => requested).toEqual(['here', 'nextQuarter']);
  await expect(nextPhoto).not.toBeInViewport();
  await page.mouse.up();
  await drag();
  await expect(nextPhoto).toBeInViewport();
  expect(requested).toEqual(['here', 'nextQuarter']);
});

test('the gallery downloads photos as the worker scrolls', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  const names = Array.from({length: 300}, (_, index) => `photo-${index}`);
  replaceDeployPhotos(backend, Object.fromEntries(names.map(name => [name, null])));
  const requested = recordRequestedPhotoNames(page);
  await openAs('contractor');
  await openMenu(page);
  await page.getByTestId(MenuView.items.deployment).click();
  await page.getByText('All photos').click();
  const findPhoto = (name: string) => page.locator(`img[src$="/${name}.png"]`);
  await expect(findPhoto('photo-0')).toBeInViewport();
  let previousCount = 0;
  const countNew = () => {
    const count = requested.length - previousCount;
    previousCount = requested.length;
    return count;
  };
  await expect.poll(countNew, {message: 'downloads to end', intervals: [1000]}).toBe(0);
  expect(requested.length).toBeLessThan(60);

  await page.mouse.move(206, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    await expect(findPhoto('photo-299')).toBeInViewport({timeout: 500});
  }).toPass();
});
