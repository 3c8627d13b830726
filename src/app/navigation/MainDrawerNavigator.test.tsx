import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator, type StackScreenProps} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';
import {Text} from 'react-native';

import {getStateFromLink, linking} from './linking';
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

const Inner = createStackNavigator();
const Parameters = ({route}: StackScreenProps<Record<string, object | undefined>>) => (
  <Text testID="parameters">{JSON.stringify(route.params ?? {})}</Text>
);
const mockDraw = (name: string) => (
  <>
    <Text>{name}</Text>
    {name === 'CollectionStack' && (
      <Inner.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <Inner.Screen name="CollectionMapScreen" component={Parameters} />
      </Inner.Navigator>
    )}
  </>
);

const Stack = createStackNavigator();
const ref = createNavigationContainerRef<Record<string, object | undefined>>();
const isMounted = (name: string) => screen.queryByText(name, {includeHiddenElements: true}) !== null;
const parameters = () => screen.getByTestId('parameters').props.children;

const start = (link?: string) =>
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <NavigationContainer ref={ref} initialState={link ? getStateFromLink(link) : undefined}>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="MainStack" component={MainDrawerNavigator} />
          <Stack.Screen name="Cover">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </IntlProvider>,
  );

it('keeps a feature under a covering screen, and ends it for another feature', () => {
  start();
  expect(isMounted('CollectionStack')).toBe(true);
  act(() => ref.navigate('Cover'));
  expect(isMounted('CollectionStack')).toBe(true);
  act(() => ref.goBack());
  act(() => ref.navigate('MainStack', {screen: 'NewsStack'}));
  expect([isMounted('CollectionStack'), isMounted('NewsStack')]).toEqual([false, true]);
});

function openLink() {
  ref.navigate('Cover');
  ref.dispatch(linking.getActionFromState!(getStateFromLink('collection?filterTasks=park')!)!);
}

it.each([
  ['the app was started with', 'collection?filterTasks=park', () => {}],
  ['came while it ran', undefined, openLink],
])('applies a link that %s once', (_name, link, open) => {
  jest.useFakeTimers();
  start(link);
  act(open);
  expect(parameters()).toBe('{"filterTasks":["park"]}');
  expect(ref.getRootState()?.routes).toHaveLength(1);
  for (const comeBack of [() => ref.goBack(), () => ref.navigate('MainStack', {screen: 'CollectionStack'})]) {
    act(() => ref.navigate('MainStack', {screen: 'NewsStack'}));
    act(() => jest.runAllTimers());
    act(comeBack);
    expect(parameters()).toBe('{}');
  }
});
