import {permissions} from '../../platform/permissions';
import {debugError} from '../debugLog';

/** Analytics run only with the worker's consent, asked afresh each time, and never fail towards their caller. */
export async function withTrackingConsent(track: () => Promise<void>): Promise<void> {
  try {
    if (await permissions.isAppTransparencyTrackingGranted()) await track();
  } catch (error) {
    debugError(error);
  }
}
