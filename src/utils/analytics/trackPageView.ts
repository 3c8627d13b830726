import {sendAnalytics} from './analyticsService';
import {withTrackingConsent} from './withTrackingConsent';

export const trackPageView = (name: string): Promise<void> =>
  withTrackingConsent(() => sendAnalytics('screen_view', {screen_class: name, screen_name: name}));
