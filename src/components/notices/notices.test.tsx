import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {IntlProvider} from 'react-intl';
import {setUpTests} from 'react-native-reanimated';

import {Text} from '../../uikit';
import {ErrorTopOverlay} from './ErrorTopOverlay';
import {SnackBarProvider} from './SnackBarProvider';
import {TopOverlayNotification, type TopOverlayNotificationProps} from './TopOverlayNotification';
import {useCountdownTimer} from './useCountdownTimer';
import {useSnackBarContext} from './useSnackBarContext';

jest.mock('../screen/StatusBar', () => ({StatusBar: () => null}));
jest.mock('../../i18n/useLanguage', () => ({useLanguage: () => undefined}));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);

setUpTests();
beforeEach(() => jest.useFakeTimers({now: 0}));
afterEach(() => jest.useRealTimers());

const STEP_MS = 100;
/**
 * Advances in small steps, because React only renders after each step. Animations start in a microtask, so the timers
 * have to advance asynchronously.
 */
async function advanceTime(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += STEP_MS) {
    await act(() => jest.advanceTimersByTimeAsync(STEP_MS));
  }
}
const IntlWrapper = ({children}: {children: React.ReactNode}) => (
  <IntlProvider locale="en" onError={() => {}}>
    {children}
  </IntlProvider>
);
const ids = $tid.components.TopOverlayNotification;
const getShownText = () => screen.queryByTestId(ids.text)?.props.children;

describe('the top banner', () => {
  const onTimerExpired = jest.fn();
  const Banner = (props: TopOverlayNotificationProps) => (
    <TopOverlayNotification titleText="Unlocked" onTimerExpired={onTimerExpired} {...props} />
  );
  beforeEach(() => onTimerExpired.mockClear());

  test.each([
    [{}, 5000],
    [{openDuration: 1000}, 1000],
    [{openTillTimestamp: 120}, 120_000],
    [{openTillTimestamp: 3}, 5000],
  ])('with %j stays for %d ms after sliding in, and does not reappear on the next render', async (props, timeShown) => {
    render(<Banner {...props} />, {wrapper: IntlWrapper});
    await advanceTime(600);
    await advanceTime(timeShown + 300);
    expect(getShownText()).toBe('Unlocked');
    expect(onTimerExpired).not.toHaveBeenCalled();
    await advanceTime(200);
    expect(getShownText()).toBeUndefined();
    screen.rerender(<Banner {...props} />);
    await advanceTime(1000);
    expect(getShownText()).toBeUndefined();
    expect(onTimerExpired).toHaveBeenCalledTimes(1);
  });

  test('ignores a second press on "Hide", and stays open if it is shown again while sliding out', async () => {
    render(<Banner />, {wrapper: IntlWrapper});
    await advanceTime(600);
    fireEvent.press(screen.getByTestId(ids.actionButton));
    await advanceTime(300);
    fireEvent.press(screen.getByTestId(ids.actionButton));
    screen.rerender(<Banner isVisible={false} />);
    screen.rerender(<Banner isVisible />);
    await advanceTime(5400);
    expect(getShownText()).toBe('Unlocked');
    expect(onTimerExpired).not.toHaveBeenCalled();
    await advanceTime(800);
    expect(onTimerExpired).toHaveBeenCalledTimes(1);
  });

  test('stays open while its button is pending, and for the full time afterwards', async () => {
    render(<Banner buttonPending />, {wrapper: IntlWrapper});
    await advanceTime(8000);
    screen.rerender(<Banner />);
    await advanceTime(4900);
    expect(getShownText()).toBe('Unlocked');
    await advanceTime(1300);
    expect(getShownText()).toBeUndefined();
  });

  test('calls onTimerExpired a second time if its parent responds to the first by hiding the banner', async () => {
    const onGone = jest.fn();
    const Owner = () => {
      const [isVisible, setIsVisible] = useState(true);
      return (
        <Banner
          isVisible={isVisible}
          onTimerExpired={() => {
            onGone();
            setIsVisible(false);
          }}
        />
      );
    };
    render(<Owner />, {wrapper: IntlWrapper});
    await advanceTime(6100);
    expect(onGone).toHaveBeenCalledTimes(1);
    await advanceTime(300);
    expect(onGone).toHaveBeenCalledTimes(1);
    await advanceTime(200);
    expect(onGone).toHaveBeenCalledTimes(2);
  });

  test('shows a new error for the full time, even if the previous one was already sliding out', async () => {
    const dismiss = jest.fn();
    render(<ErrorTopOverlay error={{message: 'First'}} dismiss={dismiss} />, {wrapper: IntlWrapper});
    await advanceTime(5800);
    screen.rerender(<ErrorTopOverlay error={{message: 'Second'}} dismiss={dismiss} />);
    await advanceTime(5400);
    expect(getShownText()).toMatch(/: Second$/);
    expect(dismiss).not.toHaveBeenCalled();
  });
});

describe('the countdown', () => {
  test.each([
    [65, ['01:05', '01:04']],
    [3600, ['1:00:00', '59:59']],
    [0, ['00:00', '00:00']],
    [null, ['00:00', '00:00']],
  ])('to %p shows %p', async (endTime, [first, second]) => {
    const onTimerExpired = jest.fn();
    const {result} = renderHook(() => useCountdownTimer({endTime, onTimerExpired}));
    expect(result.current.formattedTime).toBe(first);
    await advanceTime(1000);
    expect(result.current.formattedTime).toBe(second);
    expect(onTimerExpired).toHaveBeenCalledTimes(endTime === 0 ? 1 : 0);
  });

  test('shows the right time after the app was in the background', async () => {
    const onTimerExpired = jest.fn();
    const {result} = renderHook(() => useCountdownTimer({endTime: 100, onTimerExpired}));
    jest.setSystemTime(60_000);
    await advanceTime(1000);
    expect(result.current.formattedTime).toBe('00:39');
    jest.setSystemTime(200_000);
    await advanceTime(5000);
    expect(result.current.hasExpired).toBe(true);
    expect(onTimerExpired).toHaveBeenCalledTimes(1);
  });
});

test('a second snack bar replaces the first and stays for 3 seconds', async () => {
  let snackBar!: ReturnType<typeof useSnackBarContext>;
  const Content = () => {
    snackBar = useSnackBarContext();
    return <Text>content</Text>;
  };
  render(
    <SnackBarProvider>
      <Content />
    </SnackBarProvider>,
    {wrapper: IntlWrapper},
  );
  act(() => snackBar.showSnackBar({message: 'First'}));
  await advanceTime(2000);
  act(() => snackBar.showSnackBar({message: 'Second'}));
  await advanceTime(2900);
  expect(screen.queryByText('First')).toBeNull();
  expect(screen.getByText('Second')).toBeTruthy();
  await advanceTime(100);
  expect(screen.queryByText('Second')).toBeNull();
});
