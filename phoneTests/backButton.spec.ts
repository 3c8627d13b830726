import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {expect, test} from './fixtures';
import type {Phone} from './Phone';

const {VehicleActionButton, VehicleDetailsView} = $tid.components;

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

async function openVehicleCard(phone: Phone): Promise<void> {
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('123-456');
  await phone.waitForView(VehicleDetailsView.uuidTitle);
}

test('the back button does nothing while a vehicle is being collected', async ({startPhone, backend}) => {
  upsertTestVehicle(backend);
  const phone = startPhone({role: 'contractor'});
  await openVehicleCard(phone);
  backend.clearRequests();
  backend.scriptResponse({path: '/service/getVehicleState', delayMs: 2000});
  await phone.press(VehicleActionButton.collectButton);
  await phone.waitFor(() => backend.getRequests('/service/getVehicleState').length, 'the request for the record');
  phone.goBack();
  await phone.waitForView('123-456 collected');
  expect(phone.getCallArguments('DeviceEventManager.invokeDefaultBackPressHandler')).toEqual([]);
});
