import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {MainDrawerNavigator} from './MainDrawerNavigator';

jest.mock('../menu/MenuView', () => ({MenuView: () => null}));
jest.mock('./useMainDrawerScreenNames', () => ({useMainDrawerScreenNames: () => ['CollectionStack', 'NewsStack']}));
jest.mock('./drawerRoutes', () => ({
  drawerRoutes: ['CollectionStack', 'NewsStack'].map(name => ({
    name,
    component: function Feature() {
      return mockDraw(name);
    },
  })),
}));

const mockDraw = (name: string) => <Text>{name}</Text>;

const Stack = createStackNavigator();
const ref = createNavigationContainerRef<Record<string, object | undefined>>();
const isMounted = (name: string) => screen.queryByText(name, {includeHiddenElements: true}) !== null;

it('keeps a feature under a covering screen, and ends it for another feature', () => {
  render(
    <NavigationContainer ref={ref}>
      <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Stack.Screen name="MainStack" component={MainDrawerNavigator} />
        <Stack.Screen name="Cover">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(isMounted('CollectionStack')).toBe(true);
  act(() => ref.navigate('Cover'));
  expect(isMounted('CollectionStack')).toBe(true);
  act(() => ref.goBack());
  act(() => ref.navigate('MainStack', {screen: 'NewsStack'}));
  expect([isMounted('CollectionStack'), isMounted('NewsStack')]).toEqual([false, true]);
});
