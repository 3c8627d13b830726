import {reloadAppAsync} from 'expo';

import type {Updates} from './updates.types';

/** None are set up: the app runs as it was installed. */
export const updates: Updates = {
  getDebugContext: () => ({}),
  reload: () => reloadAppAsync(),
};
