import {sendAnalyticsEvent} from './analyticsService';
import {trackIfConsented} from './trackIfConsented';

export const trackPageView = (name: string): Promise<void> =>
  trackIfConsented(() => sendAnalyticsEvent('screen_view', {screen_class: name, screen_name: name}));
