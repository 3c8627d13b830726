import {reloadAppAsync} from 'expo';

import type {Updates} from './updates.types';

/** Over-the-air updates aren't set up, so there is no information about them. */
export const updates: Updates = {
  getDebugContext: () => ({}),
  reload: () => reloadAppAsync(),
};
