import {act, render, screen} from '@testing-library/react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';

import {BottomModal} from './BottomModal';

// React Native's mock ends animations immediately, but these tests check what happens while the modal slides out.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

const safeAreaMetrics = {frame: {x: 0, y: 0, width: 412, height: 892}, insets: {top: 0, left: 0, right: 0, bottom: 0}};
const onHide = jest.fn();

const createModal = (isVisible: boolean) => (
  <SafeAreaProvider initialMetrics={safeAreaMetrics}>
    <BottomModal isVisible={isVisible} titleText="Title" onHide={onHide} />
  </SafeAreaProvider>
);
const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const isModalRendered = () => screen.queryByTestId('components.BottomModal.view') !== null;

beforeEach(() => {
  jest.useFakeTimers();
  onHide.mockClear();
});
afterEach(() => jest.useRealTimers());

it('stays mounted until it has slid out, and then calls onHide', () => {
  render(createModal(false));
  expect(isModalRendered()).toBe(false);
  screen.rerender(createModal(true));
  advanceTime(300);
  screen.rerender(createModal(false));
  advanceTime(100);
  expect(isModalRendered()).toBe(true);
  expect(onHide).not.toHaveBeenCalled();
  advanceTime(200);
  expect(isModalRendered()).toBe(false);
  expect(onHide).toHaveBeenCalledTimes(1);
});

it('stays open if it is shown again while sliding out', () => {
  render(createModal(true));
  advanceTime(300);
  screen.rerender(createModal(false));
  advanceTime(100);
  screen.rerender(createModal(true));
  advanceTime(1000);
  expect(isModalRendered()).toBe(true);
  expect(onHide).not.toHaveBeenCalled();
});
