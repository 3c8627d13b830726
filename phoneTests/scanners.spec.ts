/*
 * Runs the app's scanners with simulated codes: several scans in a row, rejected codes, slow or
 * lost responses, and labels that stay in view. A table of cases drives the test that scanners
 * share, and a second table covers two ways to send a battery. The tests prepare the backend's
 * state before they start the phone, then judge by visible texts, by recorded requests and by the
 * tag of the camera's view. That tag tells whether a camera is still the same one.
 */
import {upsertTestVehicle} from '../e2e/upsertTestVehicle';
import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {expect, test} from './fixtures';
import {openFeature} from './openMenu';
import type {Phone} from './Phone';
import {getTextContent} from './phone/ViewNode';

const {VehicleActionButton, VehicleDetailsView, Dialog, BottomModal, QrScannerBase} = $tid.components;
const {RepairStartScreen, BatteryMaintenanceStartScreen} = $tid.screens;

interface ScannerCase {
  name: string;
  role: ChargerType;
  open(phone: Phone): Promise<void>;
  /**
   * State that both vehicles get before the phone starts. Without it, they are 'collected'.
   */
  state?: 'collected' | 'being_serviced';
  /** Text that appears after the first scan, and text that appears after the second. */
  expectedTexts: [string, string];
}

const openBulkPartsScanner = async (phone: Phone) => {
  await openFeature(phone, 'repair');
  await phone.press(RepairStartScreen.addPartsSection);
};

const scannerCases: ScannerCase[] = [
  {
    name: 'check-in',
    role: 'contractor',
    open: phone => openFeature(phone, 'checkIn'),
    expectedTexts: ['Collection task completed (111-111)', 'Collection task completed (222-222)'],
  },
  {
    name: 'deploy session',
    role: 'contractor',
    async open(phone) {
      await openFeature(phone, 'deployment');
      await phone.press(VehicleActionButton.scanButton);
    },
    expectedTexts: ['1 vehicle scanned', '2 vehicles scanned'],
  },
  {
    name: 'parts of many vehicles',
    role: 'mechanic',
    open: openBulkPartsScanner,
    state: 'being_serviced',
    expectedTexts: ['1 vehicle scanned', '2 vehicles scanned'],
  },
  {
    name: 'batteries in bulk',
    role: 'mechanic',
    async open(phone) {
      await openFeature(phone, 'batteryMaintenance');
      await phone.press(BatteryMaintenanceStartScreen.sendToChargeButton);
    },
    expectedTexts: ['1 battery scanned', '2 batteries scanned'],
  },
];

test.beforeEach(({backend}) => backend.reset({scenario: 'vehicles-0'}));

/** Opens the scanner of a deploy session and scans the first vehicle. */
async function startDeploySession(phone: Phone): Promise<void> {
  await openFeature(phone, 'deployment');
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('111-111');
  await phone.waitForView('1 vehicle scanned');
}

// Declares one test for each scanner, so a new scanner only needs another entry in the table.
for (const {name, role, open, state = 'collected', expectedTexts: signs} of scannerCases) {
  test(`${name}: the same camera scans several codes, even after a rejected one`, async ({startPhone, backend}) => {
    const [first, second] = ['111-111', '222-222'];
    // Vehicles and batteries get the same two codes, so the same scans work for each scanner in
    // the table, whichever of the two it looks up.
    backend.patchState({
      vehicles: {1: {uuid: first, state}, 2: {uuid: second, state}},
      batteries: {[first!]: {}, [second!]: {}},
    });
    const phone = startPhone({role});
    await open(phone);
    // Remember the tag before the first scan. It is compared at the end, because a camera that was
    // closed and opened again in between would come back as another view.
    const {tag} = await phone.waitFor(() => phone.getCamera(), 'the camera');
    // No vehicle or battery has this code. The scan leads to a dialog, which has to be gone before
    // the next code is scanned.
    await phone.scan('999-999');
    await phone.press(Dialog.secondaryButton);
    await phone.waitUntilHidden(Dialog.view);
    await phone.scan(first!);
    await phone.waitForView(signs[0]);
    await phone.scan(second!);
    await phone.waitForView(signs[1]);
    expect(phone.getCamera()?.tag).toBe(tag);
  });
}

test('the back button closes the text field and an error dialog before it closes the scanner', async ({
  startPhone,
  backend,
}) => {
  backend.patchState({vehicles: {1: {uuid: '111-111', state: 'collected'}}});
  const phone = startPhone({role: 'contractor'});
  await startDeploySession(phone);
  await phone.scan('999-999');
  await phone.waitForView(Dialog.view);
  // The error dialog is on top, so the first press on the back button must remove it and leave the
  // scanner open.
  phone.goBack();
  await phone.waitUntilHidden(Dialog.view);

  await phone.press(QrScannerBase.vehicleIdentifierInputButton);
  await phone.waitFor(() => phone.isKeyboardOpen(), 'the keyboard to open');
  // Now the keyboard, the text field and the scanner are open. Each needs its own press, and
  // waiting after each one makes sure that the next press meets the new state.
  phone.goBack();
  await phone.waitFor(() => !phone.isKeyboardOpen(), 'the keyboard to close');
  phone.goBack();
  await phone.waitFor(() => phone.getCamera(), 'the camera');
  // The camera is back and the count is unchanged, so the session has survived three presses. Only
  // the next one may close it.
  expect(phone.isVisible('1 vehicle scanned')).toBe(true);
  phone.goBack();
  await phone.waitUntilHidden('1 vehicle scanned');
});

test('opening the spare part scanner closes the camera behind it, even if the bottom sheet is collapsed', async ({
  startPhone,
  backend,
}) => {
  backend.patchState({vehicles: {1: {uuid: '111-111', state: 'being_serviced'}}});
  const phone = startPhone({role: 'mechanic'});
  await openBulkPartsScanner(phone);
  await phone.scan('111-111');
  await phone.waitForView('1 vehicle scanned');
  // Taken before the second scanner opens, to tell its camera from this one.
  const {tag} = phone.getCamera()!;
  await phone.press('Scan item barcode');
  // Waiting for just any camera would succeed at once with the old one. A different tag shows that
  // the camera now found belongs to the other scanner.
  await phone.waitFor(
    () => phone.getCamera() && phone.getCamera()!.tag !== tag,
    'the camera of the spare part scanner',
  );
});

test('a worker who gives up a slow scan can scan the next vehicle at once', async ({startPhone, backend}) => {
  backend.patchState({vehicles: {1: {uuid: '111-111', name: 'V1'}, 2: {uuid: '222-222', name: 'V2'}}});
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  const path = '/vehicle/getDetailsByIdentifier';
  // This is as long as a whole test may take according to playwright.config.ts, so the first
  // lookup can't finish. The second scan has to work while it is still pending.
  backend.scriptResponse({path, delayMs: 60_000});
  await phone.scan('111-111');
  // Go back only after the request was sent. Otherwise, the scanner might close before there is a
  // lookup to give up.
  await phone.waitFor(() => backend.getRequests(path).length === 1, 'the first vehicle to be looked up');
  phone.goBack();
  await phone.waitFor(() => !phone.getCamera(), 'the scanner to close');
  await phone.press(VehicleActionButton.scanButton);
  await phone.scan('222-222');
  // The title must be the name of the second vehicle, so the pending lookup of V1 must not get in
  // the way.
  expect(getTextContent(await phone.waitForView(VehicleDetailsView.uuidTitle))).toBe('V2');
});

// Both ways send the battery with a button, but `path` differs: it is the request whose
// `scanned_code` shows which labels the app has acted on.
for (const {name, openButton, sendButton, path} of [
  {
    name: 'battery inspection',
    openButton: BatteryMaintenanceStartScreen.inspectBatteryButton,
    sendButton: 'Put on hold',
    path: '/rentalBattery/triage',
  },
  {
    name: 'batteries in bulk',
    openButton: BatteryMaintenanceStartScreen.sendToChargeButton,
    sendButton: 'Send to service',
    path: '/rentalBatteryInventory/batteryState/getScannedBatteryState',
  },
]) {
  test(`${name}: the label of a sent battery is ignored while it stays in view, also by the next scanner`, async ({
    startPhone,
    backend,
  }) => {
    // Battery 5 is found by its label 'five', while battery 6 has no codes and is scanned by its
    // number. Only the bulk case needs battery 5 to be faulty.
    backend.patchState({batteries: {5: {codes: ['five'], is_battery_faulty: name === 'batteries in bulk'}, 6: {}}});
    const phone = startPhone({role: 'mechanic'});
    await openFeature(phone, 'batteryMaintenance');
    await phone.press(openButton);
    await phone.scan('five');
    await phone.press(sendButton);
    // The inspection has one more button to press, in a bottom sheet, before the battery is sent.
    if (name === 'battery inspection') await phone.press(BottomModal.primaryButton);
    await phone.waitUntilHidden(sendButton);
    // Keeps scanning the label of the sent battery for four seconds, in whichever scanner is open.
    const keepLabelInView = async () => {
      // The scanner reports a code again if it's still in view after three seconds.
      const end = Date.now() + 4000;
      // The condition does the work here: `waitFor` repeats it, and each round reads the label
      // once more until the time is over.
      const readLabelAgain = () => {
        // Without a camera there is nothing to scan with, for example while a screen changes. The
        // scan isn't awaited, because the condition has to return its result at once.
        if (phone.getCamera()) void phone.scan('five');
        return Date.now() > end;
      };
      await phone.waitFor(readLabelAgain, 'the scanner to read the label for a while');
    };
    // First the label stays in front of the scanner that sent the battery. Then that scanner is
    // closed and a new one opened, which must ignore the label too.
    await keepLabelInView();
    phone.goBack();
    await phone.press(openButton);
    await keepLabelInView();
    // Another code must still get through, so a scanner that ignores everything would fail.
    await phone.scan('6');
    const getCodes = () => backend.getRequests(path).map(({body}) => (body as {scanned_code: string}).scanned_code);
    await phone.waitFor(() => getCodes().includes('6'), 'the next battery to be scanned');
    // The label was read for about eight seconds in all, yet 'five' may be requested only once.
    // Comparing the whole list also finds repeated requests that came before '6'.
    expect(getCodes()).toEqual(['five', '6']);
  });
}

test('check-in: a vehicle counts once, even if it is scanned again and that response is lost', async ({
  startPhone,
  backend,
}) => {
  backend.patchState({vehicles: {1: {uuid: '111-111', state: 'collected'}, 2: {uuid: '222-222', state: 'collected'}}});
  const phone = startPhone({role: 'contractor'});
  await openFeature(phone, 'checkIn');
  // The field has to be opened for each code. The codes are typed without the hyphen, so '111111'
  // stands for vehicle 111-111.
  const typeCode = async (code: string) => {
    await phone.press(QrScannerBase.vehicleIdentifierInputButton);
    await phone.type(QrScannerBase.vehicleIdentifierInputButton, code);
  };
  // Call this right before a code is typed, so that it affects the request for that code.
  const loseNextResponse = () => backend.scriptResponse({path: '/checkIn/scan', drop: 'answer'});
  await typeCode('111111');
  await phone.waitForView('Collection task completed (111-111)');
  loseNextResponse();
  await typeCode('111111');
  await phone.press(Dialog.secondaryButton);
  await typeCode('111111');
  // This vehicle was counted before the response was lost, so the retry must not count it again.
  await phone.waitForView('Collection task already closed (111-111)');

  // If the first response is lost, the retry counts the vehicle.
  loseNextResponse();
  await typeCode('222222');
  await phone.press(Dialog.secondaryButton);
  await typeCode('222222');
  await phone.waitForView('Collection task completed (222-222)');
  // Five codes were typed, three for the first vehicle and two for the second, but only two
  // vehicles count.
  expect(phone.getVisibleTexts().join(' ')).toContain('Check in 2');
});

test('deploy session: the list is still there when the worker returns from the map to an unlocked vehicle', async ({
  startPhone,
  backend,
}) => {
  backend.patchState({vehicles: {1: {uuid: '111-111', state: 'collected'}}});
  const phone = startPhone({role: 'contractor'});
  await startDeploySession(phone);
  // Leaves the scanner while the vehicle is still unlocked. The list must be there again without
  // another scan.
  phone.goBack();
  await phone.waitUntilHidden('1 vehicle scanned');
  await phone.press(VehicleActionButton.scanButton);
  await phone.waitForView('1 vehicle scanned');
  // Locking proves that the app still knows the vehicle and doesn't merely show the old count.
  await phone.press($tid.screens.DeploySessionScannerScreen.lockAllButton);
  await phone.waitFor(
    () => backend.getRequests('/deploySession/lockVehicles').length === 1,
    'the vehicle to be locked',
  );
});

test('reads a code that fills the frame while the phone is held sideways', async ({startPhone, backend}) => {
  upsertTestVehicle(backend);
  const phone = startPhone({role: 'contractor'});
  await phone.press(VehicleActionButton.scanButton);
  /** Almost as large as the scanner's frame. */
  const codeSize = 270;
  // While the phone is held sideways, expo-camera reports codes as 4/3 of their size.
  await phone.scan('123-456', (codeSize * 4) / 3);
  // The code was reported with a size of 270 * 4 / 3 = 360, which is more than the frame holds.
  // The scanner must accept it anyway.
  await phone.waitForView(VehicleDetailsView.uuidTitle);
});
