import {useMount} from './useMount';

/** Calls the function on mount and again on unmount. Only the function passed on the first render is used. */
export const useMountAndUnmount = (fn: () => void): void =>
  useMount(() => {
    fn();
    return () => fn();
  });
