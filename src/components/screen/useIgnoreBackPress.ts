import {useEffect} from 'react';

import {backButton} from '../../platform/backButton';

/**
 * Disables the hardware back button while the screen is mounted. The button also does nothing on screens on top of this
 * one, unless they have their own handler.
 */
export function useIgnoreBackPress(): void {
  useEffect(() => backButton.addHandler(() => true), []);
}
