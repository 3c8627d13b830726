/*
 * Checks that a late response is attributed to the vehicle it belongs to, not to the one on the
 * screen. A table describes how to enter, open and leave each place, and a list of cases adds the
 * action, its path and the expected dialog. Each case starts a slow request for the first vehicle,
 * switches to the second and then waits for the dialog.
 */
import type {Page} from '@playwright/test';

import {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import {expect, test} from './fixtures';
import {openWorkshop} from './openRepairCard';
import {selectVehicleByCode, typeVehicleCode} from './typeVehicleCode';

const {AppBarButton, BottomSheet, Dialog, RadioGroup, VehicleActionButton, VehicleDetailsView} = $tid.components;
const {OfficialsInspectionScreen, RepairCardScreen, RepairStartScreen} = $tid.screens;

/**
 * A click needs exactly one match, so hidden elements with the same test ID are filtered out.
 */
const createClickStep = (testId: string) => (page: Page) => page.getByTestId(testId).filter({visible: true}).click();

const screenStepsByName = {
  map: {
    role: ChargerType.CONTRACTOR,
    enter: async () => {},
    open: selectVehicleByCode,
    leave: (page: Page) => page.getByTestId(BottomSheet.close).first().click(),
    heading: VehicleDetailsView.uuidTitle,
  },
  workshop: {
    role: ChargerType.MECHANIC,
    enter: openWorkshop,
    open: async (page: Page, code: string) => {
      await createClickStep(RepairStartScreen.repairVehicleSection)(page);
      await typeVehicleCode(page, code);
    },
    // Going back twice returns to the screen where `open` begins. The card must be gone before the
    // second step, or the two navigations could overlap.
    leave: async (page: Page) => {
      await page.goBack();
      await expect(page.getByTestId(RepairCardScreen.view)).toHaveCount(0);
      await page.goBack();
    },
    heading: AppBarButton.title,
  },
  inspection: {
    role: ChargerType.CITY_OFFICIAL,
    enter: async () => {},
    open: typeVehicleCode,
    leave: (page: Page) => page.goBack(),
    heading: AppBarButton.title,
  },
};

/**
 * `as const` keeps each `place` a literal type, which can then be used as a key of
 * `screenStepsByName`.
 */
const lateResponseCases = [
  {
    place: 'map',
    path: '/vehicle/openBatteryCompartment',
    act: createClickStep(VehicleActionButton.batterySwapButton),
    expectedDialogTitle: 'Unlock battery (123-456)',
    // The response says that this vehicle needs a safety check. The check must not start for the next vehicle.
    fields: {vehicle_tasks: [{task_type: 'battery_swap'}], safety_check_required: true},
  },
  {
    place: 'workshop',
    path: '/service/beingServiced',
    act: createClickStep(RepairCardScreen.startRepairButton),
    expectedDialogTitle: 'Start repair (123-456)',
    fields: {state: 'waiting_for_service', vehicle_issues_to_resolve: [{vehicle_issue_category_id: 'motor'}]},
    reply: {code: 400, message: 'REFUSED'},
  },
  {
    place: 'workshop',
    path: '/service/triage/start',
    act: async (page: Page) => {
      await page.getByText('Assign difficulty level').click();
      await createClickStep(`${RadioGroup.rowItem}.easy`)(page);
      await page.getByText('Confirm').click();
    },
    expectedDialogTitle: 'Assign difficulty level (123-456)',
    fields: {state: 'collected', triage_settings: {enabled: true, options: ['easy']}},
    reply: {code: 400, message: 'REFUSED'},
  },
  {
    place: 'inspection',
    path: '/vehicle/unlockForTest',
    act: createClickStep(OfficialsInspectionScreen.buttonLock),
    expectedDialogTitle: 'Unlock (123-456)',
    reply: {code: 400, message: 'REFUSED'},
  },
] as const;

for (const {place, path, act, expectedDialogTitle, ...given} of lateResponseCases) {
  test(`${place}, ${path}: an error that arrives after another vehicle was opened names the first one`, async ({
    page,
    backend,
    openAs,
  }) => {
    const {role, enter, open, leave, heading} = screenStepsByName[place];
    // Cases may omit `fields` or `reply`; the defaults give all of them the same shape.
    const {fields, reply} = {fields: {}, reply: undefined, ...given};
    // Both vehicles share the same fields, so the screen offers the same action for either and
    // only name and code tell them apart.
    const vehicles = {11: {uuid: '123-456', name: 'V1', ...fields}, 12: {uuid: '222-333', name: 'V2', ...fields}};
    backend.reset({scenario: 'vehicles-0', state: {vehicles}});
    await openAs(role);
    await enter(page);
    await open(page, '123456');
    await expect(page.getByTestId(heading).filter({hasText: /V1|123-456/})).toBeVisible();
    // The delay has to outlast leaving the first vehicle and opening the second.
    backend.scriptResponse({path, delayMs: 9000, reply});
    await act(page);
    // Leave only when the request has reached the backend, as the test is about its response.
    await expect.poll(() => backend.getRequests(path)).toHaveLength(1);
    await leave(page);
    await open(page, '222333');
    await expect(page.getByTestId(heading).filter({hasText: /V2|222-333/})).toBeVisible();
    // The array demands exactly one dialog title, with the code of the first vehicle although the
    // second is open.
    await expect(page.getByTestId(Dialog.title)).toHaveText([expectedDialogTitle]);
    await createClickStep(Dialog.secondaryButton)(page);
    await expect(page.getByTestId(Dialog.view)).toHaveCount(0);
    // Closing the dialog must not send the request again.
    expect(backend.getRequests(path)).toHaveLength(1);
  });
}
