import {sendAnalytics} from './analyticsService';
import {trackIfConsented} from './trackIfConsented';

export const trackAppError = (error: Error, information: Record<string, unknown>): Promise<void> =>
  trackIfConsented(() => sendAnalytics('app_error', {name: error.name, message: error.message, ...information}));
