import {act, render, screen} from '@testing-library/react-native';
import {Animated, StyleSheet, type ViewStyle} from 'react-native';

import {AnimationInjector} from './AnimationInjector';
import {type AnimationConfig, restartAnimation} from './stateAnimation';

// These tests need real animations.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

const animationStyles = {
  off: {width: 0, backgroundColor: 'rgba(0, 0, 0, 1)', margin: 1},
  on: {width: 100, backgroundColor: 'rgba(200, 100, 0, 1)', padding: 3},
};
type State = keyof typeof animationStyles;

const ui = (state: State, onAnimationFinished?: () => void) => (
  <AnimationInjector
    animationState={state}
    animationStyles={animationStyles}
    instantTransitions={[{from: 'off', to: 'on'}]}
    onAnimationFinished={onAnimationFinished}
  >
    <Animated.View testID="box" style={{width: 7, height: 5}} />
  </AnimationInjector>
);
const shownStyle = () => StyleSheet.flatten(screen.getByTestId('box').props.style as ViewStyle);
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

it('shows the first state at once, over the own style of the child', () => {
  render(ui('on'));
  expect(shownStyle()).toMatchObject({...animationStyles.on, height: 5});
});

it('skips the animation of an instant transition and animates the way back', () => {
  const onFinished = jest.fn();
  render(ui('off', onFinished));
  screen.rerender(ui('on', onFinished));
  expect(shownStyle()).toMatchObject(animationStyles.on);

  screen.rerender(ui('off', onFinished));
  expect(shownStyle().width).toBe(100);
  pass(80);
  const {width} = shownStyle();
  expect(width).toBeGreaterThan(20);
  expect(width).toBeLessThan(80);
  expect(onFinished).not.toHaveBeenCalled();

  pass(100);
  expect(shownStyle()).toEqual({...animationStyles.off, height: 5});
  expect(onFinished).toHaveBeenCalledTimes(1);
});

it('does not report an interrupted animation as finished', () => {
  const onFinished = jest.fn();
  render(ui('on', onFinished));
  screen.rerender(ui('off', onFinished));
  pass(60);
  screen.rerender(ui('on', onFinished));
  pass(500);
  expect(onFinished).not.toHaveBeenCalled();
});

it.each<{reached?: number; config?: AnimationConfig; start: number; duration: number}>([
  {reached: 1, start: 0, duration: 150},
  {reached: 0.6, start: 0.4, duration: 90},
  {reached: 0.5, config: {duration: 300}, start: 0.5, duration: 150},
  {reached: 1, config: {duration: null}, start: 0, duration: 150},
  {reached: undefined, start: 1, duration: 0},
])('goes on from where an animation stands: $reached', ({reached, config, start, duration}) => {
  const timing = jest.spyOn(Animated, 'timing');
  const setProgress = jest.fn();
  restartAnimation(
    reached === undefined ? undefined : new Animated.Value(reached),
    setProgress,
    undefined,
    undefined,
    config,
  );
  expect(timing.mock.lastCall?.[1].duration).toBeCloseTo(duration);
  expect(timing.mock.lastCall?.[0]).toBe(setProgress.mock.lastCall[0]);
  timing.mockRestore();
  const progress = setProgress.mock.lastCall[0] as Animated.Value;
  let value = NaN;
  progress.stopAnimation(reachedNow => {
    value = reachedNow;
  });
  expect(value).toBeCloseTo(start);
});
