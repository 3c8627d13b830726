import {useEffect} from 'react';

let preventingScreenCount = 0;

/** Whether a reload of the app would wipe away what a screen has gathered. */
export const isReloadPrevented = (): boolean => preventingScreenCount > 0;

/** For a first screen: those above it are kept anyway. */
export function usePreventReload(hasUnsavedWork: boolean): void {
  useEffect(() => {
    if (!hasUnsavedWork) return undefined;
    preventingScreenCount += 1;
    return () => void (preventingScreenCount -= 1);
  }, [hasUnsavedWork]);
}
