import {createStackNavigator, type StackScreenProps} from '@react-navigation/stack';
import {act, fireEvent, screen, within} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {AppScreen} from './AppScreen';

const Stack = createStackNavigator<{First: undefined; Next: undefined}>();
let openNextScreen: () => void;
const TestScreen = ({navigation, route}: StackScreenProps<{First: undefined; Next: undefined}>) => {
  openNextScreen = () => navigation.navigate('Next');
  return <AppScreen navigation={navigation} heading={route.name} />;
};

const getAppBarIconName = (heading: string) => {
  const bar = screen
    .getAllByTestId($tid.components.AppBarButton.view, {includeHiddenElements: true})
    .find(view => within(view).queryByText(heading, {includeHiddenElements: true}));
  return bar?.findAll(({props}) => props.name && props.size)[0]?.props.name;
};

test('shows a menu button on the first screen of a stack and a back button on the next', async () => {
  renderInApp(
    <Stack.Navigator screenOptions={{headerShown: false, animation: 'none'}}>
      <Stack.Screen name="First" component={TestScreen} />
      <Stack.Screen name="Next" component={TestScreen} />
    </Stack.Navigator>,
  );
  expect(getAppBarIconName('First')).toBe('burger');
  act(() => openNextScreen());
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(getAppBarIconName('First')).toBe('burger');
  expect(getAppBarIconName('Next')).toBe('arrow-left');

  fireEvent.press(screen.getByTestId($tid.components.AppBarButton.actionButtonContainer));
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(screen.queryAllByText('Next').length).toBe(0);
});
