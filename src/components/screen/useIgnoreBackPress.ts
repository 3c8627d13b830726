import {useEffect} from 'react';

import {backButton} from '../../platform/backButton';

/** The back button does nothing while the screen is mounted, also on the screens over it, unless one takes it over. */
export function useIgnoreBackPress(): void {
  useEffect(() => backButton.addHandler(() => true), []);
}
