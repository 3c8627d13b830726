/*
 * Checks what happens when two presses reach the app before it renders again. Each test sends them
 * with `pressBeforeRender`, then judges by the requests that the backend recorded or by what is
 * still on the screen.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';

const {AppBarButton, Dialog, VehicleActionButton} = $tid.components;
const {RepairStartScreen} = $tid.screens;

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

test('a second press before the next render sees the result of the first one', async ({startPhone, backend}) => {
  upsertTestVehicle(backend);
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('123-456');

  await phone.press('Missing battery');
  await phone.pressBeforeRender(Dialog.primaryButton, Dialog.primaryButton);
  await phone.waitUntilHidden(Dialog.view);

  await phone.pressBeforeRender(VehicleActionButton.collectButton, VehicleActionButton.collectButton);
  await phone.waitForView('123-456 collected');
  // If the second press still saw the old state, there would be two requests here.
  expect(backend.getRequests('/service/reportIssues')).toHaveLength(1);
  expect(backend.getRequests('/collect/collect')).toHaveLength(1);
});

test('two presses before the next render count twice, but close only one screen', async ({startPhone, backend}) => {
  upsertTestVehicle(backend, {state: 'being_serviced'});
  const phone = startPhone({role: 'mechanic'});
  await openFeature(phone, 'repair');
  await phone.press(RepairStartScreen.repairVehicleSection);
  await phone.scan('123-456');
  await phone.press('Search by name or ID');
  await phone.press('Handlebar');
  await phone.pressBeforeRender('Plus', 'Plus');
  // The second press must add to the result of the first. Counting from the rendered quantity
  // twice would end at 1.
  await phone.waitForView('2');
  await phone.pressBeforeRender(AppBarButton.actionButtonContainer, AppBarButton.actionButtonContainer);
  // Fails if the second press also closed the screen that offers this search.
  await phone.press('Search by name or ID');
});
