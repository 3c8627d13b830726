import {type NavigationProp, useNavigation} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import type {AppParamList} from './AppParamList';
import {AppStackNavigator} from './AppStackNavigator';
import {navigationService} from './navigationService';
import {stackScreenOptions} from './stackScreenOptions';

jest.mock('./MainDrawerNavigator', () => ({MainDrawerNavigator: () => mockMainStack()}));
jest.mock('../../screens/bugReport/BugReporterIssueScreen', () => ({BugReporterIssueScreen: () => null}));
jest.mock('../../screens/batteryHatch/VehicleBatteryHatchOpenNavigator', () => ({
  VehicleBatteryHatchOpenNavigator: () => null,
}));

const Stack = createStackNavigator<AppParamList>();
let screenBehind: NavigationProp<AppParamList>;
function ScreenBehind() {
  screenBehind = useNavigation();
  return null;
}
const mockMainStack = () => (
  <Stack.Navigator screenOptions={stackScreenOptions}>
    <Stack.Screen name="CollectionStack" component={ScreenBehind} />
    <Stack.Screen name="RepairCardScreen">{() => null}</Stack.Screen>
  </Stack.Navigator>
);

beforeEach(() => void jest.useFakeTimers());

it.each([
  ['a screen behind it opens another one', () => screenBehind.navigate('RepairCardScreen'), 'RepairCardScreen'],
  [
    'the battery compartment opens',
    () => navigationService.replace('VehicleBatteryHatchOpenStack', {vehicleUuid: '123-456'}),
    'VehicleBatteryHatchOpenStack',
  ],
])('keeps a bug report open when %s', async (_what, navigate, expected) => {
  renderInApp(<AppStackNavigator />);
  await act(async () => {});
  await act(async () => navigationService.navigate('BugReporterIssueScreen'));
  await act(async () => navigate());
  expect(navigationService.getCurrentRoute()).toBe('BugReporterIssueScreen');
  await act(async () => navigationService.goBack());
  expect(navigationService.getCurrentRoute()).toBe(expected);
});
