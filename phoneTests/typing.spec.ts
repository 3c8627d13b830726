import {expect, test} from './fixtures';

const {QrScannerBase, VehicleActionButton} = $tid.components;

test('a code is typed in Arabic digits, and the keyboard goes with its field', async ({startPhone, backend}) => {
  backend.patchState({vehicles: {11: {uuid: '456-123', name: 'Found'}}});
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  await phone.type(QrScannerBase.vehicleIdentifierInputButton, '٤٥٦');
  expect(phone.getCallArguments('AndroidTextInput.blur')).toHaveLength(0);
  await phone.press('RETURN TO SCANNER');
  await phone.waitFor(() => phone.getCallArguments('AndroidTextInput.blur').length === 1, 'the keyboard to go');
  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  await phone.type(QrScannerBase.vehicleIdentifierInputButton, '٤٥٦١٢٣');
  await phone.waitForView('Found');
});
