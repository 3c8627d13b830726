import {expandSheet} from './expandSheet';
import {expectAccessible} from './expectAccessible';
import {fakeCameraOptions} from './fakeCameraOptions';
import {expect, test} from './fixtures';
import {selectVehicleByCode} from './typeVehicleCode';

const {BottomModal, Camera, Dialog, RadioGroup, VehicleActionButton, VehicleDetailsView, VehicleTaskList} =
  $tid.components;
const reportTestIds = $tid.screens.SearchReportScreen;
const {logAttempt} = $tid.screens.VehicleTaskDescriptionScreen;
const photoRequiredMessage = 'Photo is required for the "Can’t reach vehicle" reason';

test.use(fakeCameraOptions);

test('a failed search is logged with a photo and appears first in the history', async ({page, backend, openAs}) => {
  backend.reset({scenario: 'vehicles-0'});
  backend.patchState({
    vehicles: {
      11: {
        uuid: '123-456',
        name: 'V1',
        state: 'operational',
        vehicle_tasks: [{task_type: 'search'}],
        vehicle_search_attempts: 2,
      },
    },
  });
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expect(page.getByTestId(VehicleDetailsView.uuidTitle)).toHaveText('V1');
  const openTask = async () => {
    await expandSheet(page);
    await page.getByTestId(`${VehicleTaskList.taskItem}.search`).click();
  };
  await openTask();
  await expect(page.getByText('Attempt 2')).toBeVisible();
  await expectAccessible(page);
  await page.getByTestId(logAttempt).click();

  const submit = page.getByTestId(reportTestIds.submitButton);
  await page.getByTestId(reportTestIds.issueDescriptionInput).fill('   ');
  await submit.click();
  await expect(page.getByText('Reason is required')).toBeVisible();
  await page.getByTestId(`${RadioGroup.rowItem}.vehicle_unreachable`).click();
  await expect(page.getByText('Reason is required')).toHaveCount(0);
  await expect(page.getByText('Description is required')).toBeVisible();
  await expect(page.getByText(photoRequiredMessage)).toBeVisible();
  const sent = () => backend.getRequests().filter(({path}) => /searchReport\/(upload|create)/.test(path));
  expect(sent()).toEqual([]);

  await page.getByTestId(reportTestIds.issueDescriptionInput).fill(' Behind a gate ');
  await page.getByTestId(reportTestIds.photoInput).click();
  await page.getByTestId(Camera.shutterButton).click();
  await expect(page.getByText(photoRequiredMessage)).toHaveCount(0);
  await expect(page.getByText('Description is required')).toHaveCount(0);
  await expectAccessible(page);
  await submit.dblclick();
  await expect(page.getByTestId(BottomModal.title)).toHaveText('Report sent');
  await expect.poll(() => sent().map(({path}) => path)).toEqual(['/searchReport/uploadPhoto', '/searchReport/create']);
  expect(sent()[1]!.body).toEqual({
    type: 'vehicle_unreachable',
    comment: ' Behind a gate ',
    vehicle_uuid: '123-456',
    photo_url: expect.stringContaining('http'),
  });

  await page.getByTestId(BottomModal.primaryButton).click();
  await expect(page.getByTestId(VehicleActionButton.collectButton)).toBeVisible();
  await openTask();
  await expect(page.getByText(/^Attempt \d$/)).toHaveText(['Attempt 3', 'Attempt 2', 'Attempt 1']);
  await page.getByLabel('Attempt 3').click();
  await expect(page.getByTestId($tid.components.AppBar.title)).toHaveText('Attempt 3');
});

test('a search attempt is logged once if the response is lost', async ({page, backend, openAs}) => {
  backend.reset({
    scenario: 'vehicles-0',
    state: {vehicles: {11: {uuid: '123-456', state: 'operational', vehicle_tasks: [{task_type: 'search'}]}}},
  });
  await openAs('contractor');
  await selectVehicleByCode(page, '123456');
  await expandSheet(page);
  await page.getByTestId(`${VehicleTaskList.taskItem}.search`).click();
  const attempts = () => backend.liveState.vehicles[11]!.search_reports;
  for (const count of [1, 2]) {
    await page.getByTestId(logAttempt).click();
    await page.getByTestId(`${RadioGroup.rowItem}.vehicle_not_found`).click();
    await page.getByTestId(reportTestIds.issueDescriptionInput).fill('Nothing there');
    backend.scriptResponse({path: '/searchReport/create', drop: 'answer'});
    await page.getByTestId(reportTestIds.submitButton).click();
    await page.getByTestId(Dialog.secondaryButton).click();
    await expect(page.getByTestId(BottomModal.title)).toHaveText('Report sent');
    expect(attempts()).toHaveLength(count);
    await page.goBack();
    await expect(page.getByText(/^Attempt \d$/)).toHaveCount(count);
  }
});
