import {useEffect} from 'react';

import {backButton} from '../../platform/backButton';
import {type BackPressHandler} from '../../platform/backButton.types';

/** Takes over the back button, also for a screen that lies under another; the newest handler is asked first. */
export function useHardwareBackPress(handler: BackPressHandler): void {
  useEffect(() => backButton.addHandler(handler), [handler]);
}
