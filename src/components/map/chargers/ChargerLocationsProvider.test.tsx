import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, screen} from '@testing-library/react-native';

import {navigationRef} from '../../../app/navigation/navigationRef';
import {navigationService} from '../../../app/navigation/navigationService';
import {selectChargerPositionsError} from '../../../rdx/chargers/selectors';
import {renderInApp} from '../../../testing/renderInApp';
import {ChargerLocationsProvider} from './ChargerLocationsProvider';

const Stack = createStackNavigator();
const ids = $tid.components.Dialog;

const fetchLocations = jest.fn();

const advanceTime = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
const navigateTo = (name: string) => act(() => navigationRef.navigate(name as never));

const renderChargerLocationsProvider = () =>
  renderInApp(
    <Stack.Navigator screenOptions={{animation: 'none'}}>
      <Stack.Screen name="Map" component={ChargerLocationsProvider} />
      <Stack.Screen name="MainStack">{() => null}</Stack.Screen>
    </Stack.Navigator>,
    {serverApi: {rentalOperationUser: {chargerGetChargerLocations: fetchLocations}}},
  );

beforeEach(() => {
  jest.useFakeTimers();
  fetchLocations.mockReset().mockResolvedValue({locations: []});
});
afterEach(() => jest.useRealTimers());

it('fetches the positions immediately and then every 10 seconds while its screen is focused', async () => {
  renderChargerLocationsProvider();
  await advanceTime(20_500);
  expect(fetchLocations).toHaveBeenCalledTimes(3);
  navigateTo('MainStack');
  await advanceTime(30_000);
  expect(fetchLocations).toHaveBeenCalledTimes(3);
  act(() => navigationRef.goBack());
  await advanceTime(100);
  expect(fetchLocations).toHaveBeenCalledTimes(4);
});

it('lets the worker choose a city if the server finds none', async () => {
  fetchLocations.mockRejectedValue(Object.assign(new Error('CITY_NOT_FOUND'), {response: {code: 20100}}));
  const {store} = renderChargerLocationsProvider();
  await advanceTime(11_000);
  expect(screen.getAllByTestId(ids.title)).toHaveLength(1);
  const navigate = jest.spyOn(navigationService, 'navigate');
  fireEvent.press(screen.getByTestId(ids.primaryButton));
  await advanceTime(100);
  expect(navigate).toHaveBeenCalledWith('MainStack', {
    screen: 'SettingsStack',
    params: {screen: 'ActiveCityChangeScreen', initial: false},
  });
  expect(selectChargerPositionsError(store.getState())).toBeNull();
  expect(screen.queryByTestId(ids.title)).toBeNull();
});

it('shows no dialog for other errors', async () => {
  fetchLocations.mockRejectedValue(Object.assign(new Error('TIMEOUT'), {response: {code: 1}}));
  renderChargerLocationsProvider();
  await advanceTime(1000);
  expect(screen.queryByTestId(ids.title)).toBeNull();
});
