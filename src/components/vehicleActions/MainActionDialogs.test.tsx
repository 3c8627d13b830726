import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';
import {Provider} from 'react-redux';
import {legacy_createStore as createStore} from 'redux';

import {navigationRef} from '../../app/navigation/navigationRef';
import {collectVehicleAsyncAction} from '../../rdx/collection/collectVehicle/actions';
import {selectCollectionError} from '../../rdx/collection/collectVehicle/selectors';
import {rootReducer} from '../../rdx/rootReducer';
import {DialogProvider} from '../dialogs/DialogProvider';
import {PortalProvider} from '../dialogs/PortalProvider';
import {MainActionDialogs} from './MainActionDialogs';

const Stack = createStackNavigator();
const ids = $tid.components.Dialog;

const navigateTo = (name: string) => act(async () => navigationRef.navigate(name as never));
const countDialogs = () => screen.queryAllByTestId(ids.title).length;

it.each([
  ['a server error', 1],
  ['a required safety check', 10503],
])('shows %s once, on the focused map, until it is dismissed', async (_name, code) => {
  const store = createStore(rootReducer);
  render(
    <Provider store={store}>
      <IntlProvider locale="en" onError={() => {}}>
        <NavigationContainer ref={navigationRef}>
          <PortalProvider>
            <DialogProvider>
              <Stack.Navigator screenOptions={{animation: 'none'}}>
                <Stack.Screen name="Map" component={MainActionDialogs} />
                <Stack.Screen name="Scanner">{() => null}</Stack.Screen>
                <Stack.Screen name="OtherMap" component={MainActionDialogs} />
              </Stack.Navigator>
            </DialogProvider>
          </PortalProvider>
        </NavigationContainer>
      </IntlProvider>
    </Provider>,
  );
  await navigateTo('Scanner');
  const error = Object.assign(new Error('REFUSED'), {response: {code}});
  act(() => void store.dispatch(collectVehicleAsyncAction.failure(error)));
  expect(countDialogs()).toBe(0);
  expect(selectCollectionError(store.getState())).toBe(error);

  await navigateTo('OtherMap');
  expect(countDialogs()).toBe(1);
  await act(async () => navigationRef.goBack());
  expect(countDialogs()).toBe(0);
  await act(async () => navigationRef.goBack());
  expect(countDialogs()).toBe(1);
  await navigateTo('OtherMap');
  expect(countDialogs()).toBe(1);

  fireEvent.press(screen.getByTestId(ids.secondaryButton));
  await act(async () => navigationRef.goBack());
  expect(countDialogs()).toBe(0);
  expect(selectCollectionError(store.getState())).toBeUndefined();
});
