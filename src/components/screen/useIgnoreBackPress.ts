import {useEffect} from 'react';

import {backButton} from '../../platform/backButton';

/**
 * Disables the hardware back button while the screen is mounted. This includes screens on top of it, unless they have
 * their own handler.
 */
export function useIgnoreBackPress(): void {
  useEffect(() => backButton.addHandler(() => true), []);
}
