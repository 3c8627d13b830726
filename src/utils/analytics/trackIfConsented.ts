import {permissions} from '../../platform/permissions';
import {debugError} from '../debugLog';

/**
 * Calls `track` only if the worker currently consents to tracking. Never throws, so that analytics errors can't affect
 * the caller.
 */
export async function trackIfConsented(track: () => Promise<void>): Promise<void> {
  try {
    if (await permissions.isAppTransparencyTrackingGranted()) await track();
  } catch (error) {
    debugError(error);
  }
}
