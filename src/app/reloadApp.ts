import {otaUpdates} from '../platform/updates';
import {crashReporter} from '../utils/crashReporter';

/** Restarts the app. The persisted state is kept. */
export async function reloadApp(): Promise<void> {
  try {
    await otaUpdates.reload();
  } catch (error) {
    crashReporter.captureException(error);
  }
}
