import {useEffect} from 'react';

let preventingScreenCount = 0;

/** True if reloading the app would discard unsaved work. */
export const isReloadPrevented = (): boolean => preventingScreenCount > 0;

/**
 * Prevents the app from reloading after a theme change while the screen has unsaved work. Only screens at the bottom of
 * a navigation stack need this, because the app never reloads while another screen is open on top.
 */
export function usePreventReload(hasUnsavedWork: boolean): void {
  useEffect(() => {
    if (!hasUnsavedWork) return undefined;
    preventingScreenCount += 1;
    return () => void (preventingScreenCount -= 1);
  }, [hasUnsavedWork]);
}
