import {screen} from '@testing-library/react-native';
import type {ReactElement} from 'react';
import type {UnknownAction} from 'redux';

import {VehicleIssueCategoryId} from '../gen/didodoVazaz/enums/VehicleIssueCategoryId';
import type {ResponsibilityArea} from '../gen/didodoVazaz/records/ResponsibilityArea';
import {
  loadBatteryRecycleReasonsAsyncAction,
  sendBatteriesToRecycleAsyncAction,
} from '../rdx/batteryInventory/batteryStates/actions';
import {createBatteryInventoryReportAsyncAction} from '../rdx/batteryInventory/reports/actions';
import {requestPasswordResetAsyncAction} from '../rdx/passwordReset/actions';
import {loadVehicleIssuesToReportAsyncAction} from '../rdx/reportIssues/actions';
import {
  createScheduleAsyncAction,
  getAreasWithSchedulesAsyncAction,
  getDriversAsyncAction,
} from '../rdx/responsibilityAreas/actions';
import {lockAndCompleteSafetyCheckAsyncAction} from '../rdx/safetyCheck/actions';
import {createSearchReportAsyncAction} from '../rdx/searchReport/actions';
import {BatteryCreateReportScreen} from '../screens/batteryInventory/BatteryCreateReportScreen';
import {BatteriesToRecycleSendScreen} from '../screens/batteryMaintenance/forms/BatteriesToRecycleSendScreen';
import {RequestPasswordResetScreen} from '../screens/passwordReset/RequestPasswordResetScreen';
import {ResponsibilityAreaScheduleCreateScreen} from '../screens/responsibilityAreas/ResponsibilityAreaScheduleCreateScreen';
import {SafetyCheckList} from '../screens/safetyCheck/SafetyCheckList';
import {SearchReportScreen} from '../screens/searchReport/SearchReportScreen';
import {renderInApp} from '../testing/renderInApp';

jest.mock('../components/period/DateTimePicker', () => ({DateTimePicker: () => null}));

const area = {id: 4, name: 'Eastgate', display_style: {}, area_schedules: []} as unknown as ResponsibilityArea;
const issue = {vehicle_issue_category_id: VehicleIssueCategoryId.BRAKES_SYSTEM, vehicle_issue_category_name: 'Brakes'};
const doNothing = () => {};

type RequestActions = Record<'request' | 'failure', {type: string}>;

it.each<[string[], ReactElement, RequestActions, UnknownAction[]]>([
  [
    ['Charged batteries', 'Add photo', 'Leave a note (optional)'],
    <BatteryCreateReportScreen />,
    createBatteryInventoryReportAsyncAction,
    [],
  ],
  [
    ['Describe the issue', "Can't find vehicle", 'Add photo'],
    <SearchReportScreen />,
    createSearchReportAsyncAction,
    [],
  ],
  [
    ['Low voltage', 'Leave a comment (optional)'],
    <BatteriesToRecycleSendScreen />,
    sendBatteriesToRecycleAsyncAction,
    [loadBatteryRecycleReasonsAsyncAction.success({reasons: [{id: 'low_voltage', name: 'Low voltage'}]})],
  ],
  [
    ['Assign permanently', 'Start date', 'End date'],
    <ResponsibilityAreaScheduleCreateScreen />,
    createScheduleAsyncAction,
    [
      getAreasWithSchedulesAsyncAction.success({area_list: [area]}),
      getDriversAsyncAction.success({charger_profile_list: [{charger_id: 9}]}),
    ],
  ],
  [
    ['Brakes'],
    <SafetyCheckList onCancel={doNothing} onSubmit={doNothing} />,
    lockAndCompleteSafetyCheckAsyncAction,
    [loadVehicleIssuesToReportAsyncAction.success({issues: [issue]})],
  ],
  [['Enter your email'], <RequestPasswordResetScreen />, requestPasswordResetAsyncAction, []],
])('disables %j while the form is being sent, and enables them after a failure', (fields, form, send, actions) => {
  const params = {reportType: 'pickup', vehicleUuid: '123-456', areaId: 4, driverId: 9};
  const {dispatch} = renderInApp(form, {params, actions});
  // The error dialog hides the form from screen readers.
  const options = {includeHiddenElements: true};
  const getField = (name: string) =>
    screen.queryByLabelText(name, options) ??
    screen.queryByPlaceholderText(name, options) ??
    screen.getByText(name, options);
  dispatch({type: send.request.type, payload: {vehicle_uuid: '123-456', batteries: []}});
  fields.forEach(name => expect(getField(name)).toBeDisabled());
  dispatch({type: send.failure.type, payload: new Error('DOWN')});
  fields.forEach(name => expect(getField(name)).toBeEnabled());
});
