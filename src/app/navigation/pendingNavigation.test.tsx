import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react-native';
import type {ComponentType} from 'react';
import {IntlProvider} from 'react-intl';
import {Text} from 'react-native';

import {createLazyScreen} from '../../components/screen/createLazyScreen';
import {MainDrawerNavigator} from './MainDrawerNavigator';
import {navigateToCollectionMapScreen} from './navigateToCollectionMapScreen';
import {navigateToNavigationMapScreen} from './navigateToNavigationMapScreen';
import {navigationRef} from './navigationRef';
import {navigationService} from './navigationService';
import {returnToMap} from './returnToMap';

jest.mock('../menu/MenuView', () => ({MenuView: () => null}));
jest.mock('./useMainDrawerScreenNames', () => ({useMainDrawerScreenNames: () => ['CollectionStack']}));
jest.mock('./drawerRoutes', () => ({
  drawerRoutes: [
    {
      name: 'CollectionStack',
      component: function Collection() {
        return mockCollectionNavigator();
      },
    },
  ],
}));

const options = {headerShown: false, animation: 'none'} as const;
const createNamedScreen = (name: string) => () => <Text>{name}</Text>;

const InnerStack = createStackNavigator();
const mockCollectionNavigator = () => (
  <InnerStack.Navigator screenOptions={options}>
    {['CollectionMapScreen', 'NavigationMapScreen', 'CollectionQrScannerScreen'].map(name => (
      <InnerStack.Screen key={name} name={name}>
        {createNamedScreen(name)}
      </InnerStack.Screen>
    ))}
  </InnerStack.Navigator>
);

beforeEach(() => void jest.useFakeTimers());

const Stack = createStackNavigator();

/** Creates an app whose menu stays in the loading state until you call `finishLoading`. */
function createAppWithSlowMenu() {
  let finishMenuLoading = () => {};
  const Menu = createLazyScreen(
    () => new Promise<ComponentType>(resolve => (finishMenuLoading = () => resolve(MainDrawerNavigator))),
  );
  const App = ({isLoggedIn}: {isLoggedIn: boolean}) => (
    <IntlProvider locale="en" onError={() => {}}>
      <NavigationContainer ref={navigationRef}>
        {isLoggedIn ? (
          <Stack.Navigator key="app" screenOptions={options}>
            <Stack.Screen name="MainStack" component={Menu} />
            <Stack.Screen name="VehicleBatteryHatchOpenStack">
              {createNamedScreen('VehicleBatteryHatchOpenStack')}
            </Stack.Screen>
          </Stack.Navigator>
        ) : (
          <Stack.Navigator key="login" screenOptions={options}>
            <Stack.Screen name="LoginScreen">{createNamedScreen('LoginScreen')}</Stack.Screen>
          </Stack.Navigator>
        )}
      </NavigationContainer>
    </IntlProvider>
  );
  return {App, finishLoading: () => act(async () => finishMenuLoading())};
}

const getShownScreenName = () => navigationService.getCurrentRoute();

it.each([
  ['before the first render', 0],
  ['on the login screen', 1],
  ['while the menu is loading', 2],
])('opens the map of a tasks navigation that was requested %s', async (_when, moment) => {
  const {App, finishLoading} = createAppWithSlowMenu();
  if (moment === 0) navigateToNavigationMapScreen();
  const {rerender} = render(<App isLoggedIn={false} />);
  if (moment === 1) act(navigateToNavigationMapScreen);
  rerender(<App isLoggedIn />);
  if (moment === 2) act(navigateToNavigationMapScreen);
  await finishLoading();
  expect(getShownScreenName()).toBe('NavigationMapScreen');
  act(() => navigationRef.navigate('CollectionQrScannerScreen' as never));
  expect(screen.getByText('CollectionQrScannerScreen')).toBeTruthy();
  act(navigationService.goBack);
  expect(getShownScreenName()).toBe('NavigationMapScreen');
  act(navigationService.goBack);
  expect(getShownScreenName()).toBe('CollectionMapScreen');
});

it('runs pending navigations in order, with the latest on top', async () => {
  const {App, finishLoading} = createAppWithSlowMenu();
  render(<App isLoggedIn />);
  act(() => {
    navigateToCollectionMapScreen();
    navigateToNavigationMapScreen();
    navigationService.replace('VehicleBatteryHatchOpenStack', {vehicleUuid: '100-001'});
  });
  await finishLoading();
  expect(getShownScreenName()).toBe('VehicleBatteryHatchOpenStack');
  act(navigationService.goBack);
  expect(getShownScreenName()).toBe('NavigationMapScreen');
});

it('drops pending navigations when the session ends', async () => {
  const {App, finishLoading} = createAppWithSlowMenu();
  render(<App isLoggedIn />);
  act(() => {
    navigateToNavigationMapScreen();
    navigationService.cancelPendingNavigations();
  });
  await finishLoading();
  expect(getShownScreenName()).toBe('CollectionMapScreen');
});

it('returns to the map that the worker came from', async () => {
  const {App, finishLoading} = createAppWithSlowMenu();
  render(<App isLoggedIn />);
  await finishLoading();
  for (const [open, map] of [
    [navigateToNavigationMapScreen, 'NavigationMapScreen'],
    [navigateToCollectionMapScreen, 'CollectionMapScreen'],
  ] as const) {
    act(() => open());
    act(() => navigationRef.navigate('CollectionQrScannerScreen' as never));
    act(returnToMap);
    expect(getShownScreenName()).toBe(map);
  }
});
