import {act, fireEvent, screen} from '@testing-library/react-native';

import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {getAreasWithSchedulesAsyncAction, getDriversAsyncAction} from '../../rdx/responsibilityAreas/actions';
import {selectIsCreateScheduleSuccessful} from '../../rdx/responsibilityAreas/selectors';
import {createDeferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {ResponsibilityAreaScheduleCreateScreen} from './ResponsibilityAreaScheduleCreateScreen';
import {validateFormData} from './validateFormData';

jest.mock('../../components/period/DateTimePicker', () => ({DateTimePicker: () => null}));

const intlIds = $tk.views.ResponsibilityAreaScheduleCreateScreen.scheduleForm;

it.each([
  [{start_timestamp: 5, end_timestamp: 6}, false, null],
  [{start_timestamp: 5, end_timestamp: 5}, false, {end_timestamp: intlIds.endDateBeforeStartDateError}],
  [{start_timestamp: 5, end_timestamp: 4}, true, null],
  [{start_timestamp: 5}, false, {end_timestamp: intlIds.endDateEmptyError}],
  [
    {start_timestamp: 0},
    false,
    {start_timestamp: intlIds.startDateEmptyError, end_timestamp: intlIds.endDateEmptyError},
  ],
  [{start_timestamp: 0}, true, {start_timestamp: intlIds.startDateEmptyError}],
])('validates %j, endless: %s', (values, isEndless, errors) => {
  expect(validateFormData(values, isEndless)).toEqual(errors);
});

it('submits once for a double press, and only reloads the areas after a late response', async () => {
  jest.useFakeTimers({now: 1_700_000_000_123, doNotFake: ['queueMicrotask', 'nextTick']});
  const response = createDeferred();
  const chargerResponsibilityAreaScheduleCreate = jest.fn((_body: object) => response.promise);
  const chargerResponsibilityAreaGetList = jest.fn(async () => ({area_list: []}));
  const area = {id: 4, name: 'Eastgate', display_style: {}, area_schedules: []} as unknown as ResponsibilityArea;
  const {store, unmount} = renderInApp(<ResponsibilityAreaScheduleCreateScreen />, {
    actions: [
      getAreasWithSchedulesAsyncAction.success({area_list: [area]}),
      getDriversAsyncAction.success({charger_profile_list: [{charger_id: 9}]}),
    ],
    serverApi: {
      rentalOperationUser: {chargerResponsibilityAreaScheduleCreate},
      rentalOrderCharger: {chargerResponsibilityAreaGetList},
    },
    params: {areaId: 4, driverId: 9},
  });
  expect(screen.getByText('User #9')).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox'));
  const submit = screen.getByText('Submit');
  fireEvent.press(submit);
  fireEvent.press(submit);
  const timezone = Intl.DateTimeFormat().resolvedOptions().timeZone;
  const schedule_rule_dto = {start_datetime: 1_700_000_000.123, end_datetime: null, type: 'one_off', timezone};
  expect(chargerResponsibilityAreaScheduleCreate.mock.calls).toEqual([
    [{area_id: 4, charger_id: 9, schedule_rule_dto}],
  ]);
  unmount();
  expect(chargerResponsibilityAreaGetList).not.toHaveBeenCalled();
  await act(async () => response.resolve({}));
  expect(selectIsCreateScheduleSuccessful(store.getState())).toBe(false);
  expect(chargerResponsibilityAreaGetList).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
