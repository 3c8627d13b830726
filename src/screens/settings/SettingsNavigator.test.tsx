import {act, fireEvent, screen} from '@testing-library/react-native';

import {AppStackNavigator} from '../../app/navigation/AppStackNavigator';
import {drawerRoutes} from '../../app/navigation/drawerRoutes';
import {navigationRef} from '../../app/navigation/navigationRef';
import {getFocusedRouteNames} from '../../app/navigation/navigationService';
import {useCityNotFoundErrorDialog} from '../../components/dialogs/useCityNotFoundErrorDialog';
import {renderInApp} from '../../testing/renderInApp';
import {SettingsNavigator} from './SettingsNavigator';

const error = Object.assign(new Error('CITY_NOT_FOUND'), {response: {code: 20100}});
const CityNotFoundScreen = () => {
  useCityNotFoundErrorDialog({error});
  return null;
};

jest.mock('../../app/config/stage', () => ({isPreliveStage: () => true}));
jest.mock('../../app/navigation/drawerRoutes', () => ({drawerRoutes: []}));
drawerRoutes.push(
  {name: 'VehicleSearchDebugScreen', component: CityNotFoundScreen},
  {name: 'SettingsStack', component: SettingsNavigator},
);

const advanceOneSecond = () => act(() => jest.advanceTimersByTimeAsync(1000));
const getFocusedRoutes = () => getFocusedRouteNames(navigationRef.getRootState()).slice(1);

it('opens the city selection from the error dialog, and goes back to the settings', async () => {
  jest.useFakeTimers();
  renderInApp(<AppStackNavigator />);
  await advanceOneSecond();
  expect(getFocusedRoutes()).toEqual(['MainStack', 'VehicleSearchDebugScreen']);
  fireEvent.press(screen.getByTestId($tid.components.Dialog.primaryButton));
  await advanceOneSecond();
  expect(getFocusedRoutes()).toEqual(['MainStack', 'SettingsStack', 'ActiveCityChangeScreen']);
  fireEvent.press(screen.getByTestId($tid.components.AppBarButton.actionButtonContainer));
  await advanceOneSecond();
  expect(getFocusedRoutes()).toEqual(['MainStack', 'SettingsStack', 'SettingsScreen']);
});
