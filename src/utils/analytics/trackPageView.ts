import {sendAnalytics} from './analyticsService';
import {trackIfConsented} from './trackIfConsented';

export const trackPageView = (name: string): Promise<void> =>
  trackIfConsented(() => sendAnalytics('screen_view', {screen_class: name, screen_name: name}));
