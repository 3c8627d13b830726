/*
 * Checks the keyboard and the part scanner on the list of spare parts. The `phone` fixture
 * prepares the backend and leads the app to that list, so each test starts there.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import {test as base} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';

/** In these tests, `phone` shows the list in which a mechanic selects the spare parts used in a repair. */
const test = base.extend<{phone: Phone}>({
  phone: async ({backend, startPhone}, use) => {
    // The reset has to come first, because the vehicle is added to the new state.
    backend.reset({scenario: 'vehicles-0'});
    upsertTestVehicle(backend, {state: 'being_serviced'});
    const phone = startPhone({role: 'mechanic'});
    await openFeature(phone, 'repair');
    await phone.press($tid.screens.RepairStartScreen.repairVehicleSection);
    await phone.scan('123-456');
    await phone.press('Search by name or ID');
    await use(phone);
  },
});

test('the keyboard stays open after the first tap on the spare part search', async ({phone}) => {
  await phone.type('Search spare parts', 'brake');
  await phone.waitForView('Cancel');
});

test('the part scanner closes the keyboard and searches for the scanned part', async ({phone}) => {
  // Open the keyboard.
  await phone.type('Search spare parts', '');
  await phone.press('Scan item barcode');
  await phone.waitFor(() => !phone.isKeyboardOpen(), 'the keyboard to close');
  // No part has this code, so the message shows that the scanned text has reached the search.
  await phone.scan('no such part');
  await phone.waitForView('Item not found');
});
