import {sendAnalytics} from './analyticsService';
import {withTrackingConsent} from './withTrackingConsent';

export const trackAppError = (error: Error, information: Record<string, unknown>): Promise<void> =>
  withTrackingConsent(() => sendAnalytics('app_error', {name: error.name, message: error.message, ...information}));
