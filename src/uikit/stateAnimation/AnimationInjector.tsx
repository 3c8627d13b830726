import {
  Children,
  cloneElement,
  isValidElement,
  type ReactElement,
  type ReactNode,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import {Animated} from 'react-native';

import {useLatestRef} from '../../utils/hooks/useLatestRef';
import {getAnimatedStyle} from './getAnimatedStyle';
import {cleanupAnimation, resetAnimation, restartAnimation} from './stateAnimation';
import {isInstantTransition, type StateStyleMap, type StateTransition} from './transitions';

export type AnimationInjectorProps<State extends string = string> = {
  animationState: State;
  animationStyles: StateStyleMap<State>;
  /** State changes that aren't animated. */
  instantTransitions?: readonly StateTransition<State>[];
  /** Called when an animation has finished. Not called if it is interrupted. */
  onAnimationFinished?: () => void;
  /** Elements that support animated styles, such as `Animated.View`. */
  children?: ReactNode;
};

/** The transition that is shown. While nothing is animated, `from` and `to` are the same state. */
type AnimationRun<State extends string> = StateTransition<State> & {progress: Animated.Value};

/** Animates the style of its children from one state to the next. */
export function AnimationInjector<State extends string>({
  animationState,
  animationStyles,
  instantTransitions,
  onAnimationFinished,
  children,
}: AnimationInjectorProps<State>): ReactNode {
  const [run, setRun] = useState<AnimationRun<State>>(() => ({
    from: animationState,
    to: animationState,
    progress: new Animated.Value(1),
  }));
  const latestRun = useRef(run);
  const latestOnAnimationFinished = useLatestRef(onAnimationFinished);

  useLayoutEffect(() => {
    const {to: previousState, progress: previousProgress} = latestRun.current;
    if (previousState === animationState) return;
    const showTransitionFrom = (from: State, progress: Animated.Value) => {
      latestRun.current = {from, to: animationState, progress};
      setRun(latestRun.current);
    };
    const showFinalState = (progress: Animated.Value) => showTransitionFrom(animationState, progress);
    if (isInstantTransition({from: previousState, to: animationState}, instantTransitions)) {
      resetAnimation(previousProgress, showFinalState);
      return;
    }
    restartAnimation(
      previousProgress,
      progress => showTransitionFrom(previousState, progress),
      undefined,
      ({finished}) => {
        if (!finished) return;
        showFinalState(latestRun.current.progress);
        latestOnAnimationFinished.current?.();
      },
    );
  }, [animationState, instantTransitions, latestOnAnimationFinished]);

  useEffect(() => () => cleanupAnimation(latestRun.current.progress), []);

  const style = useMemo(
    () =>
      run.from === run.to
        ? animationStyles[run.to]
        : getAnimatedStyle(animationStyles[run.from], animationStyles[run.to], run.progress),
    [animationStyles, run],
  );

  return Children.map(children, child => {
    if (!isValidElement(child)) return child;
    const element = child as ReactElement<{style?: unknown}>;
    return cloneElement(element, {style: [element.props.style, style]});
  });
}
