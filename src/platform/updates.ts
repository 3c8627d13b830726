import {reloadAppAsync} from 'expo';

import type {OtaUpdates} from './updates.types';

/** Over-the-air updates aren't set up, so there is no information about them. */
export const otaUpdates: OtaUpdates = {
  getDebugContext: () => ({}),
  reload: () => reloadAppAsync(),
};
