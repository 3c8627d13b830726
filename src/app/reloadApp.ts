import {updates} from '../platform/updates';
import {crashReporter} from '../utils/crashReporter';

/** Starts the whole app again with its stored state. */
export async function reloadApp(): Promise<void> {
  try {
    await updates.reload();
  } catch (error) {
    crashReporter.captureException(error);
  }
}
