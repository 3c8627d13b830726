import {type ComponentType, memo, useEffect, useRef, useState} from 'react';

const TIMER_TICK_MS = 1000;

interface ToggleAfterTimeoutProps {
  /** Milliseconds until the prop changes. */
  timeout: number;
  /** Receives the prop's value and returns the value to pass to the component, for example to prevent the change. */
  getValue?: (value: boolean) => boolean;
}

interface SecondsLeftProps {
  timerValueInSeconds?: number;
}

function useToggleAfterTimeout(timeout: number, initialValue: boolean) {
  const [state, setState] = useState(() => {
    const now = Date.now();
    return {value: initialValue, startTimestamp: now, now};
  });
  const hasStarted = useRef(false);
  useEffect(() => {
    // A new timeout restarts the countdown. A timeout of 0 ends it at the next tick instead.
    const isRestart = hasStarted.current && timeout > 0;
    hasStarted.current = true;
    const startTimestamp = isRestart ? Date.now() : state.startTimestamp;
    if (isRestart) setState({value: initialValue, startTimestamp, now: startTimestamp});
    const interval = setInterval(() => {
      const now = Date.now();
      const isDone = now - startTimestamp >= timeout;
      if (isDone) clearInterval(interval);
      setState({value: isDone ? !initialValue : initialValue, startTimestamp, now});
    }, TIMER_TICK_MS);
    return () => clearInterval(interval);
    // eslint-disable-next-line react-hooks/exhaustive-deps -- a tick must not restart the timer
  }, [timeout, initialValue]);
  const secondsLeft = Math.max(0, Math.round((timeout - (state.now - state.startTimestamp)) / 1000));
  return {value: state.value, secondsLeft};
}

/**
 * Wraps a component so that one of its boolean props flips after a timeout. The component also receives the number of
 * seconds left.
 */
export function WithAttributeToggleAfterTimeout<Props extends SecondsLeftProps, Name extends keyof Props & string>(
  Component: ComponentType<Props>,
  {propName, initialValue}: {propName: Name; initialValue: boolean},
) {
  return memo(function ToggledAfterTimeout({
    timeout,
    getValue = value => value,
    ...props
  }: Omit<Props, Name | keyof SecondsLeftProps> & ToggleAfterTimeoutProps) {
    const {value, secondsLeft} = useToggleAfterTimeout(timeout, initialValue);
    const given = {...props, timerValueInSeconds: secondsLeft, [propName]: getValue(value)};
    return <Component {...(given as unknown as Props)} />;
  });
}
