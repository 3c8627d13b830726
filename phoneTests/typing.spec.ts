import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import {tapGestureView} from './phone/fakes/gestures';
import {type ViewNode, walkViews} from './phone/ViewNode';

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
  expect(phone.isKeyboardOpen()).toBe(true);
  await phone.press('RETURN TO SCANNER');
  await phone.waitFor(() => !phone.isKeyboardOpen(), 'the keyboard to close');
  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  await phone.type(QrScannerBase.vehicleIdentifierInputButton, '٤٥٦١٢٣');
  await phone.waitForView('Found');
});

test('a typed vehicle code has some space on its left', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  const {props} = await phone.waitFor(
    () => phone.getVisibleViews().find(({name}) => name === 'AndroidTextInput'),
    'the text field',
  );
  // React Native uses the first of these that is set, whatever their order in the style.
  expect(props.paddingStart ?? props.paddingLeft ?? props.paddingHorizontal ?? props.padding).toBe(24);
});

test('the keyboard opens again when the same field is pressed, and closes when a camera covers the field', async ({
  startPhone,
  backend,
}) => {
  backend.reset({scenario: 'no-battery-reports'});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'batteryInventory');
  await phone.press('Submit pickup report');
  await phone.type('Charged batteries', '12');
  phone.goBack();
  await phone.waitFor(() => !phone.isKeyboardOpen(), 'the keyboard to close');
  const isField = ({props}: ViewNode) => props.accessibilityLabel === 'Charged batteries';
  // Press beside the field's text. The innermost pressable view around the field handles that.
  const pressableParents = phone
    .getVisibleViews()
    .filter(view => view.props.onClick && !isField(view) && [...walkViews(view.children)].some(isField));
  await phone.pressView(pressableParents.at(-1)!);
  await phone.waitFor(() => phone.isKeyboardOpen(), 'the keyboard to open');

  await phone.press($tid.screens.SearchReportScreen.photoInput);
  await phone.waitForView($tid.components.Camera.shutterButton);
  await phone.waitFor(() => !phone.isKeyboardOpen(), 'the keyboard to close');
});

test('the keyboard never covers the collapsed sheet of the spot search', async ({startPhone}) => {
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'deployment');
  await phone.press('Search Spots');
  /** Presses the map, which collapses the sheet. The map can only be pressed once the sheet is fully expanded. */
  const collapseSheet = async () => {
    const handlers = [...phone.device.gestureHandlers.values()];
    const backdrop = handlers.find(({name}) => name === 'TapGestureHandler')!.view!;
    const isExpanded = () =>
      phone.getVisibleViews().some(({tag, props}) => tag === backdrop && props.pointerEvents === 'auto');
    await phone.waitFor(isExpanded, 'the sheet to expand');
    tapGestureView(phone.device, backdrop);
    await phone.waitFor(() => !isExpanded(), 'the sheet to collapse');
  };
  await phone.type('Search by name or ID...', '1');
  await collapseSheet();
  await phone.waitFor(() => !phone.isKeyboardOpen(), 'the keyboard to close');

  await phone.type('Search by name or ID...', '12');
  phone.goBack();
  await collapseSheet();
  await phone.type('Search by name or ID...', '123');
  await collapseSheet();
});
