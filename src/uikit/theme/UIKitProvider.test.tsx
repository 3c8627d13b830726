import {render, renderHook, screen} from '@testing-library/react-native';
import * as ReactNative from 'react-native';
import {Appearance, AppState, type AppStateStatus, Text} from 'react-native';

import {getRawAndroidThemeValue, setAndroidThemeStorage} from './themeStore';
import {UIKitProvider} from './UIKitProvider';
import {useAndroidThemeNeedsRestartHandler} from './useAndroidThemeNeedsRestartHandler';
import {useAppColorScheme} from './useAppColorScheme';

function ActiveColorSchemeText() {
  const colorScheme = useAppColorScheme();
  return <Text testID="scheme">{colorScheme}</Text>;
}

describe('UIKitProvider', () => {
  const setColorScheme = jest.spyOn(Appearance, 'setColorScheme').mockImplementation();
  beforeEach(() => setColorScheme.mockClear());

  it('applies and stores a new choice immediately, but keeps the active color scheme', () => {
    const tree = (colorScheme?: 'light' | 'dark') => (
      <UIKitProvider enableAndroidDarkMode colorScheme={colorScheme}>
        <ActiveColorSchemeText />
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

  it('changes neither the device setting nor the stored choice if dark mode is disabled', () => {
    setAndroidThemeStorage('dark');
    render(
      <UIKitProvider colorScheme="light">
        <ActiveColorSchemeText />
      </UIKitProvider>,
    );
    expect(setColorScheme).not.toHaveBeenCalled();
    expect(getRawAndroidThemeValue()).toBe('dark');
  });
});

// The active color scheme is "light" in all cases.
it.each<[string, 'light' | 'dark' | undefined, 'light' | 'dark', AppStateStatus[], number]>([
  ['returns and follows the device', undefined, 'dark', ['background', 'active', 'inactive', 'active'], 2],
  ['goes to the background', undefined, 'dark', ['background'], 0],
  ['returns and has its own color scheme', 'light', 'dark', ['background', 'active'], 0],
  ['returns and the device is unchanged', undefined, 'light', ['background', 'active'], 0],
])(
  'only asks for a restart if the device has changed the color scheme: the app %s',
  (_name, choice, device, states, calls) => {
    setAndroidThemeStorage(choice);
    jest.spyOn(ReactNative, 'useColorScheme').mockReturnValue(device);
    const addEventListener = jest.spyOn(AppState, 'addEventListener').mockReturnValue({remove: jest.fn()});
    const handler = jest.fn();
    renderHook(() => useAndroidThemeNeedsRestartHandler(handler));
    const changeTo = addEventListener.mock.lastCall![1];
    states.forEach(state => changeTo(state));
    expect(handler).toHaveBeenCalledTimes(calls);
  },
);
