import {reloadAppAsync} from 'expo';
import {clearInitialURL} from 'expo-linking';

import type {OtaUpdates} from './updates.types';

/** Over-the-air updates aren't set up, so there is no information about them. */
export const otaUpdates: OtaUpdates = {
  getDebugContext: () => ({}),
  reload() {
    // Otherwise, `linkingOptions` would open the link again that started the app.
    clearInitialURL();
    return reloadAppAsync();
  },
};
