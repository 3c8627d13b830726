import {sendAnalyticsEvent} from './analyticsService';
import {trackIfConsented} from './trackIfConsented';

export const trackAppError = (error: Error, information: Record<string, unknown>): Promise<void> =>
  trackIfConsented(() => sendAnalyticsEvent('app_error', {name: error.name, message: error.message, ...information}));
