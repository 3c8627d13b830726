import {useEffect} from 'react';

import {backButton} from '../../platform/backButton';

/**
 * Disables the hardware back button while the screen is mounted, also on screens on top of this one. Handlers that are
 * added later still run, so the button can still close a dialog, for example.
 */
export function useIgnoreBackPress(): void {
  useEffect(() => backButton.addHandler(() => true), []);
}
