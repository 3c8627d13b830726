import {NavigationContainer} from '@react-navigation/native';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';
import {Provider} from 'react-redux';
import {legacy_createStore as createStore} from 'redux';

import {AppStackNavigator} from '../../app/navigation/AppStackNavigator';
import {drawerRoutes} from '../../app/navigation/drawerRoutes';
import {navigationRef} from '../../app/navigation/navigationRef';
import {getFocusedPath} from '../../app/navigation/navigationService';
import {DialogProvider} from '../../components/dialogs/DialogProvider';
import {PortalProvider} from '../../components/dialogs/PortalProvider';
import {useCityNotFoundErrorDialog} from '../../components/dialogs/useCityNotFoundErrorDialog';
import {rootReducer} from '../../rdx/rootReducer';
import {SettingsNavigator} from './SettingsNavigator';

const error = Object.assign(new Error('CITY_NOT_FOUND'), {response: {code: 20100}});
const LostScreen = () => {
  useCityNotFoundErrorDialog({error});
  return null;
};

jest.mock('../../app/config/stage', () => ({isPreliveStage: () => true}));
jest.mock('../../app/navigation/drawerRoutes', () => ({drawerRoutes: []}));
drawerRoutes.push(
  {name: 'VehicleSearchDebugScreen', component: LostScreen},
  {name: 'SettingsStack', component: SettingsNavigator},
);

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));
const focusedPath = () => getFocusedPath(navigationRef.getRootState());

it('a worker in an unknown city reaches the choice of cities, and the way back leads to the settings', async () => {
  jest.useFakeTimers();
  render(
    <Provider store={createStore(rootReducer)}>
      <IntlProvider locale="en" onError={() => {}}>
        <NavigationContainer ref={navigationRef} navigationInChildEnabled>
          <PortalProvider>
            <DialogProvider>
              <AppStackNavigator />
            </DialogProvider>
          </PortalProvider>
        </NavigationContainer>
      </IntlProvider>
    </Provider>,
  );
  await settle();
  expect(focusedPath()).toEqual(['MainStack', 'VehicleSearchDebugScreen']);
  fireEvent.press(screen.getByTestId($tid.components.Dialog.primaryButton));
  await settle();
  expect(focusedPath()).toEqual(['MainStack', 'SettingsStack', 'ActiveCityChangeScreen']);
  fireEvent.press(screen.getByTestId($tid.components.AppBarButton.actionButtonContainer));
  await settle();
  expect(focusedPath()).toEqual(['MainStack', 'SettingsStack', 'SettingsScreen']);
});
