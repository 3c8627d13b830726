import {act, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';

import {BottomModal} from './BottomModal';

// These tests need real animations.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

const metrics = {frame: {x: 0, y: 0, width: 412, height: 892}, insets: {top: 0, left: 0, right: 0, bottom: 0}};
const onHide = jest.fn();

const modal = (isVisible: boolean) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <BottomModal isVisible={isVisible} titleText="Title" onHide={onHide} />
  </SafeAreaProvider>
);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const isDrawn = () => screen.queryByTestId('components.BottomModal.view') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  onHide.mockClear();
});
afterEach(() => jest.useRealTimers());

it('stays until it has slid out, then tells its owner', () => {
  render(modal(false));
  expect(isDrawn()).toBe(false);
  screen.rerender(modal(true));
  pass(300);
  screen.rerender(modal(false));
  pass(100);
  expect(isDrawn()).toBe(true);
  expect(onHide).not.toHaveBeenCalled();
  pass(200);
  expect(isDrawn()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});

it('turns back when it is shown again while it slides out', () => {
  render(modal(true));
  pass(300);
  screen.rerender(modal(false));
  pass(100);
  screen.rerender(modal(true));
  pass(1000);
  expect(isDrawn()).toBe(true);
  expect(onHide).not.toHaveBeenCalled();
});
