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
    const {to: from, progress: current} = latestRun.current;
    if (from === animationState) return;
    const show = (next: AnimationRun<State>) => {
      latestRun.current = next;
      setRun(next);
    };
    const showFinalState = (progress: Animated.Value) => show({from: animationState, to: animationState, progress});
    if (isInstantTransition({from, to: animationState}, instantTransitions)) {
      resetAnimation(current, showFinalState);
      return;
    }
    restartAnimation(
      current,
      progress => show({from, to: animationState, progress}),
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
