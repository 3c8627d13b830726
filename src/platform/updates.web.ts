import type {OtaUpdates} from './updates.types';

export const otaUpdates: OtaUpdates = {
  getDebugContext: () => ({}),
  reload: async () => window.location.reload(),
};
