/*
 * Tests the issue workflow through API calls made as the mechanic, from reporting and inspection
 * to on-street repair. Each test patches vehicle 11 into a starting state, calls endpoints, and
 * then reads the stored vehicle to check the effects. The patches merge into the vehicle, so a
 * test sets only the fields it needs on top of the shared setup.
 */
import {startTestBackend} from '../startTestBackend';

const backend = startTestBackend('vehicles-0');
const callApi = (path: string, body: object) => backend.callApi('mechanic', path, body);

const vehicle_uuid = '123-456';
/**
 * Vehicle 11 is the state key, while the API calls find the same vehicle by its uuid, so the setup
 * has to assign that uuid first.
 */
const patchTestVehicle = (vehicle: object) => backend.controls.patchState({vehicles: {11: vehicle}});
const getTestVehicle = () => backend.controls.getState().vehicles[11]!;
const brakesCategory = {vehicle_issue_category_id: 'brakes_system'};
/**
 * Reports are grouped by category in vehicle_issues_to_inspect, but issues to resolve also name
 * the part, so the tests need both forms.
 */
const brakeLeverIssue = {...brakesCategory, vehicle_issue_subcategory_id: 'brake_lever_left'};

// Provides the on-street repair task that the repair test starts, and that must survive when a
// report adds a collect task.
beforeEach(() => patchTestVehicle({uuid: vehicle_uuid, vehicle_tasks: [{task_type: 'on_street_repair'}]}));

it('stores a report with its reporter, and collects the vehicle or creates a collect task', async () => {
  const report = {vehicle_uuid, vehicle_issues: [brakeLeverIssue]};
  expect(await callApi('/service/reportIssues', {...report, to_collect: false})).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({
    state: 'operational',
    vehicle_tasks: [{task_type: 'on_street_repair'}, {task_type: 'collect', state: 'opened'}],
    vehicle_issues_to_inspect: [{...brakesCategory, reporters: [{first_name: 'Greta'}]}],
  });
  // The same worker reports the same issue again. toMatchObject also compares array lengths, so
  // the two empty objects prove that the existing category entry gained a second reporter and no
  // second entry was created.
  expect(await callApi('/service/reportIssues', {...report, to_collect: true})).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({state: 'collected', vehicle_issues_to_inspect: [{reporters: [{}, {}]}]});
  // Cancelling the collection restores the state but must keep both reports.
  expect(await callApi('/collect/cancel', {vehicle_uuid})).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({state: 'operational', vehicle_issues_to_inspect: [{reporters: [{}, {}]}]});
});

it.each([
  ['it contains no issues', {}, []],
  ['the vehicle cannot be collected', {safety_check_required: true}, [brakeLeverIssue]],
])('does not store a report if %s', async (_, fields, vehicle_issues) => {
  patchTestVehicle(fields);
  const before = getTestVehicle();
  // Both endpoints accept a report, so both must refuse it before they change anything. The
  // comparison of the whole vehicle would also reveal a partial update, such as an added reporter.
  for (const path of ['/service/reportIssues', '/onStreetRepair/cancel']) {
    expect((await callApi(path, {vehicle_uuid, to_collect: true, vehicle_issues})).code).not.toBe(0);
    expect(getTestVehicle()).toEqual(before);
  }
});

it('turns inspected issues into issues to resolve, and moves a collected vehicle to the workshop', async () => {
  const tire = {vehicle_issue_category_id: 'wheel_and_tires', vehicle_issue_subcategory_id: 'tire_front'};
  // Covers each outcome at once: brakes get confirmed, the basket issue and the tire get rejected,
  // and the motor issue isn't mentioned, so it must stay in the list to inspect.
  patchTestVehicle({
    state: 'collected',
    vehicle_issues_to_inspect: [
      brakesCategory,
      {vehicle_issue_category_id: 'basket'},
      {vehicle_issue_category_id: 'motor'},
    ],
    vehicle_issues_to_resolve: [tire],
  });
  const report = {
    vehicle_uuid,
    put_to_service: true,
    vehicle_issues: [{...brakeLeverIssue, is_vandalized: true}],
    // Scooters have no basket in the issue catalog, but this one has a basket issue anyway. Workers must be able to
    // reject it.
    rejected_vehicle_issues: [{vehicle_issue_category_id: 'basket'}, tire],
  };
  // The brake lever doesn't belong to the basket category. Confirmed issues must be in the
  // catalog, even though the same basket category may be rejected.
  const unknown = {
    ...report,
    vehicle_issues: [{...brakeLeverIssue, vehicle_issue_category_id: 'basket', is_vandalized: false}],
  };
  expect(await callApi('/service/reportVehicleInspection', unknown)).toMatchObject({
    message: 'VEHICLE_ISSUE_NOT_FOUND',
  });
  // This also shows that the refused report changed nothing: had it removed the basket issue,
  // rejecting it now would fail as unknown.
  expect(await callApi('/service/reportVehicleInspection', report)).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({
    state: 'waiting_for_service',
    vehicle_issues_to_inspect: [{vehicle_issue_category_id: 'motor'}],
    vehicle_issues_to_resolve: [{...brakeLeverIssue, is_vandalized: true}],
  });
});

it('allows an on-street repair only while the vehicle has an open task for it', async () => {
  patchTestVehicle({vehicle_issues_to_resolve: [brakeLeverIssue]});
  // Follows the task from start to finish: starting moves it to in_progress and completing closes
  // it, after which the repair can't be failed anymore.
  expect((await callApi('/onStreetRepair/issue/getList', {vehicle_uuid})).data.issues).toMatchObject([brakeLeverIssue]);
  expect(await callApi('/onStreetRepair/start', {vehicle_uuid})).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({vehicle_tasks: [{state: 'in_progress'}]});
  // Completing a repair takes only part ids. The stored result still has the category and gains
  // the resolver.
  const fixed = {vehicle_uuid, vehicle_resolved_issues: ['brake_lever_left']};
  expect(await callApi('/onStreetRepair/complete', fixed)).toMatchObject({code: 0});
  expect(getTestVehicle()).toMatchObject({
    vehicle_tasks: [{state: 'closed'}],
    vehicle_issues_to_resolve: [],
    vehicle_resolved_issues: [{...brakeLeverIssue, resolver: {first_name: 'Greta'}}],
  });
  expect(await callApi('/onStreetRepair/fail', {vehicle_uuid})).toMatchObject({
    message: 'ACTION_IN_WRONG_STATE_FOR_THIS_ACTION',
  });
});
