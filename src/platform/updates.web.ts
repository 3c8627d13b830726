import type {Updates} from './updates.types';

export const updates: Updates = {
  getDebugContext: () => ({}),
  reload: async () => window.location.reload(),
};
