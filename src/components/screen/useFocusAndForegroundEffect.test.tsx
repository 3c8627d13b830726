import {NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render} from '@testing-library/react-native';
import {Provider} from 'react-redux';
import {legacy_createStore as createStore} from 'redux';

import {navigationRef} from '../../app/navigation/navigationRef';
import {appStateChangedAction} from '../../rdx/appState/actions';
import {rootReducer} from '../../rdx/rootReducer';
import {useFocusAndForegroundEffect} from './useFocusAndForegroundEffect';

const Stack = createStackNavigator();
const onFocus = jest.fn();
const onBlur = jest.fn();
const getAndResetCallCounts = () => [onFocus, onBlur].map(({mock}) => mock.calls.splice(0).length);

function FakeMapScreen() {
  useFocusAndForegroundEffect({onFocus, onBlur});
  return null;
}

it('calls onFocus on each focus and each return to the foreground, but not behind another screen', () => {
  const store = createStore(rootReducer);
  // Use a separate act() for each action. With a shared one, React would only render the last state.
  const resumeApp = () =>
    ['background', 'active'].forEach(state => act(() => void store.dispatch(appStateChangedAction(state))));
  resumeApp();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{animation: 'none'}}>
          <Stack.Screen name="CollectionMapScreen" component={FakeMapScreen} />
          <Stack.Screen name="NavigationMapScreen">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(getAndResetCallCounts()).toEqual([1, 0]);
  resumeApp();
  expect(getAndResetCallCounts()).toEqual([1, 0]);

  act(() => navigationRef.navigate('NavigationMapScreen'));
  expect(getAndResetCallCounts()).toEqual([0, 1]);
  resumeApp();
  expect(getAndResetCallCounts()).toEqual([0, 0]);
  act(() => navigationRef.goBack());
  expect(getAndResetCallCounts()).toEqual([1, 0]);
});
