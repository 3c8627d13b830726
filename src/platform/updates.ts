import {reloadAppAsync} from 'expo';
import {clearInitialURL} from 'expo-linking';

import type {OtaUpdates} from './updates.types';

/** Over-the-air updates aren't set up, so there is no information about them. */
export const otaUpdates: OtaUpdates = {
  getDebugContext: () => ({}),
  reload() {
    // Otherwise, the link that started the app would open again after the restart (see `linkingOptions`).
    clearInitialURL();
    return reloadAppAsync();
  },
};
