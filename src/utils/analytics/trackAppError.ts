import {sendAnalytics} from './analyticsService';
import {withConsent} from './withConsent';

export const trackAppError = (error: Error, information: Record<string, unknown>): Promise<void> =>
  withConsent(() => sendAnalytics('app_error', {name: error.name, message: error.message, ...information}));
