import {useMount} from './useMount';

/** Calls the function on unmount. Only the function passed on the first render is used. */
export const useUnmount = (fn: () => void): void => useMount(() => () => fn());
