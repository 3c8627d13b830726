import {useEffect} from 'react';

let preventingScreenCount = 0;

/** True if reloading the app would discard unsaved work. */
export const isReloadPrevented = (): boolean => preventingScreenCount > 0;

/**
 * Prevents the app from reloading after a theme change while the screen has unsaved work. Only the first screen of a
 * stack needs this, because the app never reloads while other screens are open on top of it.
 */
export function usePreventReload(hasUnsavedWork: boolean): void {
  useEffect(() => {
    if (!hasUnsavedWork) return undefined;
    preventingScreenCount += 1;
    return () => void (preventingScreenCount -= 1);
  }, [hasUnsavedWork]);
}
