import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {test} from './fixtures';
import {openFeature} from './openMenu';

test('the keyboard stays open after the first tap on the spare part search', async ({backend, startPhone}) => {
  backend.reset({scenario: 'vehicles-0'});
  upsertTestVehicle(backend, {state: 'being_serviced'});
  const phone = startPhone({role: 'mechanic'});
  await openFeature(phone, 'repair');
  await phone.press($tid.screens.RepairStartScreen.repairVehicleSection);
  await phone.scan('123-456');
  await phone.press('Search by name or ID');
  await phone.type('Search spare parts', 'brake');
  await phone.waitForView('Cancel');
});
