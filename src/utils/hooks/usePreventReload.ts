import {useEffect} from 'react';

import {preventReload} from '../preventReload';

/**
 * Prevents the app from reloading after a theme change while `isPrevented` is true, for example because a form contains
 * unsaved input. Only screens at the bottom of a navigation stack need this, because the app never reloads while another
 * screen is open on top.
 */
export function usePreventReload(isPrevented: boolean): void {
  useEffect(() => (isPrevented ? preventReload() : undefined), [isPrevented]);
}
