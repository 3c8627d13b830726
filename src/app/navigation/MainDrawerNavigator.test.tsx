import {createNavigationContainerRef, NavigationContainer} from '@react-navigation/native';
import {createStackNavigator, type StackScreenProps} from '@react-navigation/stack';
import {act, render, screen} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';
import {Text} from 'react-native';

import {getNavigationStateFromLink, linkingOptions} from './linking';
import {MainDrawerNavigator} from './MainDrawerNavigator';

jest.mock('../menu/MenuView', () => ({MenuView: () => null}));
jest.mock('./useMainDrawerScreenNames', () => ({useMainDrawerScreenNames: () => ['CollectionStack', 'NewsStack']}));
jest.mock('./drawerRoutes', () => ({
  drawerRoutes: ['CollectionStack', 'NewsStack'].map(name => ({
    name,
    component: function Feature() {
      return mockRenderFeature(name);
    },
  })),
}));

const InnerStack = createStackNavigator();
const RouteParamsText = ({route}: StackScreenProps<Record<string, object | undefined>>) => (
  <Text testID="parameters">{JSON.stringify(route.params ?? {})}</Text>
);
const mockRenderFeature = (name: string) => (
  <>
    <Text>{name}</Text>
    {name === 'CollectionStack' && (
      <InnerStack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
        <InnerStack.Screen name="CollectionMapScreen" component={RouteParamsText} />
      </InnerStack.Navigator>
    )}
  </>
);

const Stack = createStackNavigator();
const containerRef = createNavigationContainerRef<Record<string, object | undefined>>();
const isFeatureMounted = (name: string) => screen.queryByText(name, {includeHiddenElements: true}) !== null;
const getShownParams = () => screen.getByTestId('parameters').props.children;

const renderNavigator = (link?: string) =>
  render(
    <IntlProvider locale="en" onError={() => {}}>
      <NavigationContainer ref={containerRef} initialState={link ? getNavigationStateFromLink(link) : undefined}>
        <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
          <Stack.Screen name="MainStack" component={MainDrawerNavigator} />
          <Stack.Screen name="Cover">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </IntlProvider>,
  );

it('keeps a feature mounted behind another screen, and unmounts it when another feature opens', () => {
  renderNavigator();
  expect(isFeatureMounted('CollectionStack')).toBe(true);
  act(() => containerRef.navigate('Cover'));
  expect(isFeatureMounted('CollectionStack')).toBe(true);
  act(() => containerRef.goBack());
  act(() => containerRef.navigate('MainStack', {screen: 'NewsStack'}));
  expect([isFeatureMounted('CollectionStack'), isFeatureMounted('NewsStack')]).toEqual([false, true]);
});

function openLink() {
  containerRef.navigate('Cover');
  containerRef.dispatch(
    linkingOptions.getActionFromState!(getNavigationStateFromLink('collection?filterTasks=park')!)!,
  );
}

it.each([
  ['started the app', 'collection?filterTasks=park', () => {}],
  ['arrived while the app was running', undefined, openLink],
])('applies the parameters of a link that %s only once', (_name, link, open) => {
  jest.useFakeTimers();
  renderNavigator(link);
  act(open);
  expect(getShownParams()).toBe('{"filterTasks":["park"]}');
  expect(containerRef.getRootState()?.routes).toHaveLength(1);
  for (const comeBack of [
    () => containerRef.goBack(),
    () => containerRef.navigate('MainStack', {screen: 'CollectionStack'}),
  ]) {
    act(() => containerRef.navigate('MainStack', {screen: 'NewsStack'}));
    act(() => jest.runAllTimers());
    act(comeBack);
    expect(getShownParams()).toBe('{}');
  }
});
