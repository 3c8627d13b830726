import {render, renderHook, screen} from '@testing-library/react-native';
import * as ReactNative from 'react-native';
import {Appearance, AppState, type AppStateStatus, Text} from 'react-native';

import {getRawAndroidThemeValue, setAndroidThemeStorage} from './themeStore';
import {UIKitProvider} from './UIKitProvider';
import {useAndroidThemeNeedsRestartHandler} from './useAndroidThemeNeedsRestartHandler';
import {useAppColorScheme} from './useAppColorScheme';

function ActiveColorScheme() {
  return <Text testID="scheme">{useAppColorScheme()}</Text>;
}

describe('UIKitProvider', () => {
  const setColorScheme = jest.spyOn(Appearance, 'setColorScheme').mockImplementation();
  beforeEach(() => setColorScheme.mockClear());

  it('applies and stores a choice at once, while the scheme in force stays', () => {
    const tree = (colorScheme?: 'light' | 'dark') => (
      <UIKitProvider enableAndroidDarkMode colorScheme={colorScheme}>
        <ActiveColorScheme />
      </UIKitProvider>
    );
    render(tree('light'));
    screen.rerender(tree('dark'));
    expect(setColorScheme).toHaveBeenLastCalledWith('dark');
    expect(getRawAndroidThemeValue()).toBe('dark');
    screen.rerender(tree());
    expect(setColorScheme).toHaveBeenLastCalledWith('unspecified');
    expect(getRawAndroidThemeValue()).toBe('system');
    expect(screen.getByTestId('scheme').props.children).toBe('light');
  });

  it('leaves the device and the stored choice alone without the dark mode', () => {
    setAndroidThemeStorage('dark');
    render(
      <UIKitProvider colorScheme="light">
        <ActiveColorScheme />
      </UIKitProvider>,
    );
    expect(setColorScheme).not.toHaveBeenCalled();
    expect(getRawAndroidThemeValue()).toBe('dark');
  });
});

// The scheme in force is "light" throughout.
it.each<[string, 'light' | 'dark' | undefined, 'light' | 'dark', AppStateStatus[], number]>([
  ['returns while following a changed device', undefined, 'dark', ['background', 'active', 'inactive', 'active'], 2],
  ['only leaves', undefined, 'dark', ['background'], 0],
  ['returns with a choice of its own', 'light', 'dark', ['background', 'active'], 0],
  ['returns to an unchanged device', undefined, 'light', ['background', 'active'], 0],
])('asks for a restart when the app %s', (_name, choice, device, states, calls) => {
  setAndroidThemeStorage(choice);
  jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue(device);
  const addEventListener = jest.spyOn(AppState, 'addEventListener').mockReturnValue({remove: jest.fn()});
  const handler = jest.fn();
  renderHook(() => useAndroidThemeNeedsRestartHandler(handler));
  const changeTo = addEventListener.mock.lastCall![1];
  states.forEach(state => changeTo(state));
  expect(handler).toHaveBeenCalledTimes(calls);
});
