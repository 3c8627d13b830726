import {sendAnalyticsEvent} from './analyticsService';
import {trackIfConsented} from './trackIfConsented';

interface TrackedUser {
  id: number;
  roles: string[];
}

/** Sends the worker's ID and roles to the analytics service if the worker has agreed to tracking. */
export const setUserToTrack = ({id, roles}: TrackedUser): Promise<void> =>
  trackIfConsented(async () => {
    await sendAnalyticsEvent('set_user_id', {user_id: String(id)});
    await sendAnalyticsEvent('set_user_property', {name: 'charger_roles', value: roles.join(', ')});
  });
