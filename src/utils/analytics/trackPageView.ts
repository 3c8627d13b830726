import {sendAnalytics} from './analyticsService';
import {withConsent} from './withConsent';

export const trackPageView = (name: string): Promise<void> =>
  withConsent(() => sendAnalytics('screen_view', {screen_class: name, screen_name: name}));
