import {createStackNavigator} from '@react-navigation/stack';
import {act, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {navigationRef} from '../../app/navigation/navigationRef';
import {renderInApp} from '../../testing/renderInApp';
import {useIsOnFocusedScreen} from './useIsOnFocusedScreen';

const Outer = createStackNavigator();
const Inner = createStackNavigator();
const navigateTo = (name: string) => navigationRef.navigate(name as never);

it('notices that the screen is covered, even if two screens open at once', async () => {
  function Covered() {
    const isFocused = useIsOnFocusedScreen();
    return <Text testID="covered">{String(isFocused)}</Text>;
  }
  renderInApp(
    <Outer.Navigator screenOptions={{animation: 'none'}}>
      <Outer.Screen name="Inner">
        {() => (
          <Inner.Navigator screenOptions={{animation: 'none'}}>
            <Inner.Screen name="Covered" component={Covered} />
            <Inner.Screen name="First">{() => null}</Inner.Screen>
          </Inner.Navigator>
        )}
      </Outer.Screen>
      <Outer.Screen name="Second">{() => null}</Outer.Screen>
    </Outer.Navigator>,
  );
  const getText = () => screen.getByTestId('covered', {includeHiddenElements: true}).props.children;
  expect(getText()).toBe('true');
  await act(async () => {
    navigateTo('First');
    navigateTo('Second');
  });
  expect(getText()).toBe('false');
});
