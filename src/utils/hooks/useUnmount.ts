import {useMount} from './useMount';

/** Runs the function given at the first drawing. */
export const useUnmount = (fn: () => void): void => useMount(() => () => fn());
