import {expect, test} from './fixtures';

const {QrScannerBase, VehicleActionButton} = $tid.components;

test('accepts a vehicle code in Arabic digits, and closes the keyboard together with its text field', async ({
  startPhone,
  backend,
}) => {
  backend.patchState({vehicles: {11: {uuid: '456-123', name: 'Found'}}});
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  await phone.type(QrScannerBase.vehicleIdentifierInputButton, '٤٥٦');
  expect(phone.getCallArguments('AndroidTextInput.blur')).toHaveLength(0);
  await phone.press('RETURN TO SCANNER');
  await phone.waitFor(() => phone.getCallArguments('AndroidTextInput.blur').length === 1, 'the keyboard to close');
  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  await phone.type(QrScannerBase.vehicleIdentifierInputButton, '٤٥٦١٢٣');
  await phone.waitForView('Found');
});
