import type {Page} from '@playwright/test';

import {expandSheet} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {expectRequestBodies} from './expectRequestBodies';
import {expect, test} from './fixtures';
import {openMenu} from './openMenu';

const {MenuView, Dialog} = $tid.components;
const path = (operation: string) => `/deploymentSpot/${operation}`;

async function openDeployment(page: Page) {
  await openMenu(page);
  await page.getByTestId(MenuView.items.deployment).click();
}

test('a worker finds a spot, locks and unlocks it, and marks it as full', async ({page, backend, openAs}) => {
  const noSeededSpots = Object.fromEntries(Object.keys(backend.getState().deployment_spots).map(id => [id, null]));
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({
    deployment_spots: {...noSeededSpots, 12: {name: 'North', vehicles_to_deploy: 4}, 120: {}},
  });
  await openAs('contractor');
  await openDeployment(page);
  const search = page.getByLabel('Search Spots');
  const pick = async (name: string) => {
    await expandSheet(page);
    await page.getByRole('button', {name: new RegExp(`^${name}.*#`)}).click();
  };
  const find = async (name: string) => {
    await search.click();
    await page.getByPlaceholder('Search by name or ID...').fill('12');
    await expect(page.getByText('2 of 2 spots')).toBeVisible();
    await pick(name);
  };

  await find('North');
  await expect(page.getByText('to deploy', {exact: true})).toBeVisible();
  await expectAccessible(page);
  backend.scriptResponse({path: path('lockSpotForCharger'), reply: {code: 500, message: 'DOWN'}});
  await page.getByText('Lock spot').click();
  await page.getByTestId(Dialog.secondaryButton).click();
  await page.getByText('Lock spot').click();
  await expect(page.getByText('Spot is locked')).toBeVisible();
  await expect(page.getByText(/^Unlock \(1[45]:\d\d\)$/)).toBeVisible();
  await expect(search).toHaveCount(0);
  await expectRequestBodies(backend, path('lockSpotForCharger'), [{spot_id: 12}, {spot_id: 12}]);
  const settingsButton = page.getByLabel('Map settings');
  const settings = page.getByText('Show all city areas');
  await settingsButton.click();
  await expect(settings).toBeInViewport();
  await settingsButton.click();
  await expect(page.getByText('to deploy', {exact: true})).toBeInViewport();
  await page.getByText(/^Unlock \(/).click();
  await expect(page.getByText('Lock spot')).toBeVisible();
  await expectRequestBodies(backend, path('unlockSpotForCharger'), [{spot_id: 12}]);
  await settingsButton.click();
  await expect(settings).toBeInViewport();
  await find('North');

  for (const name of ['North', 'Spot 120']) {
    if (name !== 'North') await find(name);
    await page.getByText('Mark spot as already full').click();
    await expect(page.getByText('✅ Spot marked as full')).toBeInViewport();
    await expect(page.getByText('Mark spot as already full')).not.toBeInViewport();
  }
  await expectRequestBodies(backend, path('blockSpotAsOccupied'), [{spot_id: 12}, {spot_id: 120}]);

  // Another worker locks a spot. The other spots must stay available.
  backend.patchState({
    deployment_spots: {
      7: {name: 'South', spot_block: {initiator_id: 7, active_until: Math.floor(Date.now() / 1000) + 600}},
    },
  });
  await expect(page.getByText('Keep deploying at the new priority spots.')).toBeInViewport({timeout: 15_000});
  await search.click();
  await pick('South');
  await page.getByText(/^Unlock \(/).click();
  await expect(page.getByTestId(Dialog.title)).toHaveText('Not your lock');
  await page.getByTestId(Dialog.secondaryButton).click();
  await expect(search).toBeVisible();
});

test('a worker can unlock their spot after a restart, even if the list no longer contains it', async ({
  page,
  backend,
  openAs,
}) => {
  const me = Object.values(backend.getState().users).find(({username}) => username === 'contractor')!;
  backend.patchState({
    deployment_spots: {
      12: {name: 'North', spot_block: {initiator_id: me.id, active_until: Math.floor(Date.now() / 1000) + 600}},
    },
  });
  await openAs('contractor');
  await openDeployment(page);
  const unlock = page.getByText(/^Unlock \(/);
  await expect(unlock).toBeVisible();
  backend.patchState({deployment_spots: {12: {city_id: 0}, 13: {name: 'In the next list'}}});
  await expect(page.getByText('Keep deploying at the new priority spots.')).toBeInViewport({timeout: 15_000});
  await unlock.click();
  await expectRequestBodies(backend, path('unlockSpotForCharger'), [{spot_id: 12}]);
  await expect(unlock).toHaveCount(0);
  await expect(page.getByTestId($tid.components.VehicleActionButton.scanButton)).toContainText('Scan');
});
