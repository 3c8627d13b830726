import {act, render, screen} from '@testing-library/react-native';
import {Animated, StyleSheet, type ViewStyle} from 'react-native';

import {AnimationInjector} from './AnimationInjector';
import {type AnimationConfig, restartAnimation} from './stateAnimation';

// These tests check running animations, which React Native's mock would skip.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
);

const animationStyles = {
  off: {width: 0, backgroundColor: 'rgba(0, 0, 0, 1)', margin: 1},
  on: {width: 100, backgroundColor: 'rgba(200, 100, 0, 1)', padding: 3},
};
type State = keyof typeof animationStyles;

const createAnimatedBox = (state: State, onAnimationFinished?: () => void) => (
  <AnimationInjector
    animationState={state}
    animationStyles={animationStyles}
    instantTransitions={[{from: 'off', to: 'on'}]}
    onAnimationFinished={onAnimationFinished}
  >
    <Animated.View testID="box" style={{width: 7, height: 5}} />
  </AnimationInjector>
);
const getShownStyle = () => StyleSheet.flatten(screen.getByTestId('box').props.style as ViewStyle);
const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

it('applies the initial state immediately, overriding the style of the child', () => {
  render(createAnimatedBox('on'));
  expect(getShownStyle()).toMatchObject({...animationStyles.on, height: 5});
});

it('skips the animation for an instant transition, but animates the way back', () => {
  const onFinished = jest.fn();
  render(createAnimatedBox('off', onFinished));
  screen.rerender(createAnimatedBox('on', onFinished));
  expect(getShownStyle()).toMatchObject(animationStyles.on);

  screen.rerender(createAnimatedBox('off', onFinished));
  expect(getShownStyle().width).toBe(100);
  advanceTime(80);
  const {width} = getShownStyle();
  expect(width).toBeGreaterThan(20);
  expect(width).toBeLessThan(80);
  expect(onFinished).not.toHaveBeenCalled();

  advanceTime(100);
  expect(getShownStyle()).toEqual({...animationStyles.off, height: 5});
  expect(onFinished).toHaveBeenCalledTimes(1);
});

it('does not report an interrupted animation as finished', () => {
  const onFinished = jest.fn();
  render(createAnimatedBox('on', onFinished));
  screen.rerender(createAnimatedBox('off', onFinished));
  advanceTime(60);
  screen.rerender(createAnimatedBox('on', onFinished));
  advanceTime(500);
  expect(onFinished).not.toHaveBeenCalled();
});

it.each<{reached?: number; config?: AnimationConfig; start: number; duration: number}>([
  {reached: 1, start: 0, duration: 150},
  {reached: 0.6, start: 0.4, duration: 90},
  {reached: 0.5, config: {duration: 300}, start: 0.5, duration: 150},
  {reached: 1, config: {duration: null}, start: 0, duration: 150},
  {reached: undefined, start: 1, duration: 0},
])('continues from the progress of the previous animation: $reached', ({reached, config, start, duration}) => {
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
