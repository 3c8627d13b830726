import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen} from '@testing-library/react-native';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {navigationService} from '../../app/navigation/navigationService';
import {stackScreenOptions} from '../../app/navigation/stackScreenOptions';
import {shouldScanBeforeCollectAction} from '../../rdx/collection/collectVehicle/actions';
import {selectFirstFailure} from '../../rdx/failures/selectors';
import {
  reportIssuesAsyncActions,
  setIssueReportsAction,
  setVehicleToReportIssuesAction,
} from '../../rdx/reportIssues/actions';
import {lockAndCancelSafetyCheckAsyncAction} from '../../rdx/safetyCheck/actions';
import {createDeferred} from '../../testing/createDeferred';
import {renderInApp} from '../../testing/renderInApp';
import {ReportIssuesAndCollectConfirmScreen} from '../reportIssues/ReportIssuesAndCollectConfirmScreen';
import {SafetyCheckScreen} from '../safetyCheck/SafetyCheckScreen';
import {BugReporterIssueScreen} from './BugReporterIssueScreen';

const mockResponse = createDeferred<object>();
jest.mock('./initServiceDeskBackend', () => ({
  initServiceDeskBackend: () => ({name: 'ServiceDesk', sendReport: () => mockResponse.promise}),
}));
Object.assign(globalThis, {requestIdleCallback: () => 0, cancelIdleCallback: () => {}});

const Stack = createStackNavigator<AppParamList>();
const MainStack = () => (
  <Stack.Navigator screenOptions={stackScreenOptions}>
    <Stack.Screen name="CollectionStack">{() => null}</Stack.Screen>
  </Stack.Navigator>
);
const vehicle_uuid = '123-456';
const report = {vehicle_uuid, vehicle_issues: [], to_collect: false};

it.each([
  [
    'SafetyCheckScreen',
    [lockAndCancelSafetyCheckAsyncAction.request({vehicle_uuid}), lockAndCancelSafetyCheckAsyncAction.success()],
  ],
  [
    'ReportIssuesAndCollectConfirmScreen',
    [
      setVehicleToReportIssuesAction({vehicle_uuid}),
      setIssueReportsAction(report),
      reportIssuesAsyncActions.request(report),
      reportIssuesAsyncActions.success({vehicle_uuid}),
    ],
  ],
] as const)('stays open when the request of %s behind it succeeds', (name, actions) => {
  const {dispatch} = renderInApp(
    <Stack.Navigator initialRouteName="MainStack" screenOptions={stackScreenOptions}>
      <Stack.Screen name="MainStack" component={MainStack} />
      <Stack.Screen name="SafetyCheckScreen" component={SafetyCheckScreen} />
      <Stack.Screen name="ReportIssuesAndCollectConfirmScreen" component={ReportIssuesAndCollectConfirmScreen} />
      <Stack.Screen name="BugReporterIssueScreen">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    {actions: [shouldScanBeforeCollectAction(false)]},
  );
  act(() => navigationService.navigate(name, {vehicleUuid: vehicle_uuid, vehicleModel: ''}));
  act(() => navigationService.navigate('BugReporterIssueScreen'));
  actions.forEach(dispatch);
  expect(navigationService.getCurrentRoute()).toBe('BugReporterIssueScreen');
  act(() => navigationService.goBack());
  expect(navigationService.getCurrentRoute()).toBe('CollectionStack');
});

it('shows a failure on any screen if the worker has closed the form', async () => {
  const {store, unmount} = renderInApp(
    <BugReporterIssueScreen navigation={{} as never} route={{key: 'a', name: 'BugReporterIssueScreen'}} />,
  );
  fireEvent.changeText(screen.getByLabelText('I see this, but I expected...'), 'The map is empty');
  await act(async () => void fireEvent.press(screen.getByText('Send report')));
  unmount();
  const error = new Error('The service desk does not answer');
  await act(async () => mockResponse.reject(error));
  expect(selectFirstFailure(store.getState())?.error).toBe(error);
});
