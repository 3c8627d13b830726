import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';
import {Provider} from 'react-redux';
import {applyMiddleware, legacy_createStore as createStore} from 'redux';
import {createEpicMiddleware} from 'redux-observable';

import {navigationRef} from '../../../app/navigation/navigationRef';
import {navigationService} from '../../../app/navigation/navigationService';
import {chargersEpic} from '../../../rdx/chargers/epics';
import {selectChargerPositionsError} from '../../../rdx/chargers/selectors';
import {rootReducer} from '../../../rdx/rootReducer';
import {DialogProvider} from '../../dialogs/DialogProvider';
import {PortalProvider} from '../../dialogs/PortalProvider';
import {ChargerLocationsProvider} from './ChargerLocationsProvider';

const Stack = createStackNavigator();
const ids = $tid.components.Dialog;

const ask = jest.fn();
const makeStore = () => {
  const middleware = createEpicMiddleware({
    dependencies: {serverApi: {rentalOperationUser: {chargerGetChargerLocations: ask}}},
  });
  const store = createStore(rootReducer, applyMiddleware(middleware as never));
  middleware.run(chargersEpic as never);
  return store;
};

const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const go = (name: string) => act(() => navigationRef.navigate(name as never));

function show() {
  const store = makeStore();
  render(
    <Provider store={store}>
      <IntlProvider locale="en" onError={() => {}}>
        <NavigationContainer ref={navigationRef}>
          <PortalProvider>
            <DialogProvider>
              <Stack.Navigator screenOptions={{animation: 'none'}}>
                <Stack.Screen name="Map" component={ChargerLocationsProvider} />
                <Stack.Screen name="MainStack">{() => null}</Stack.Screen>
              </Stack.Navigator>
            </DialogProvider>
          </PortalProvider>
        </NavigationContainer>
      </IntlProvider>
    </Provider>,
  );
  return store;
}

beforeEach(() => {
  jest.useFakeTimers();
  ask.mockReset().mockResolvedValue({locations: []});
});
afterEach(() => jest.useRealTimers());

it('asks at once and every ten seconds, while its screen is focused', async () => {
  show();
  await pass(20_500);
  expect(ask).toHaveBeenCalledTimes(3);
  go('MainStack');
  await pass(30_000);
  expect(ask).toHaveBeenCalledTimes(3);
  act(() => navigationRef.goBack());
  await pass(100);
  expect(ask).toHaveBeenCalledTimes(4);
});

it('offers the choice of a city, with the settings below it, when the server knows none here', async () => {
  ask.mockRejectedValue(Object.assign(new Error('CITY_NOT_FOUND'), {response: {code: 20100}}));
  const store = show();
  await pass(11_000);
  expect(screen.getAllByTestId(ids.title)).toHaveLength(1);
  const navigate = jest.spyOn(navigationService, 'navigate');
  fireEvent.press(screen.getByTestId(ids.primaryButton));
  await pass(100);
  expect(navigate).toHaveBeenCalledWith('MainStack', {
    screen: 'SettingsStack',
    params: {screen: 'ActiveCityChangeScreen', initial: false},
  });
  expect(selectChargerPositionsError(store.getState())).toBeNull();
  expect(screen.queryByTestId(ids.title)).toBeNull();
});

it('shows no dialog for other errors', async () => {
  ask.mockRejectedValue(Object.assign(new Error('TIMEOUT'), {response: {code: 1}}));
  show();
  await pass(1000);
  expect(screen.queryByTestId(ids.title)).toBeNull();
});
