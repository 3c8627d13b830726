import {useEffect} from 'react';

let screensWithWork = 0;

/** Whether a reload of the app would wipe away what a screen has gathered. */
export const isKeptFromReload = (): boolean => screensWithWork > 0;

/** For a first screen: those above it are kept anyway. */
export function useKeepFromReload(hasWork: boolean): void {
  useEffect(() => {
    if (!hasWork) return undefined;
    screensWithWork += 1;
    return () => void (screensWithWork -= 1);
  }, [hasWork]);
}
