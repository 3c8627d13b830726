import {getBuildNumber, getNativeVersion} from '../platform/appInfo';
import {handleUncaughtErrors} from '../platform/handleUncaughtErrors';
import {crashReporter, startCrashReporting} from '../utils/crashReporter';
import {clientEnv} from './config/clientEnv';

export function startCrashReporter(): void {
  startCrashReporting({
    dsn: clientEnv.CRASH_REPORTER_DSN,
    release: getNativeVersion(),
    environment: clientEnv.APP_STAGE,
    dist: `${clientEnv.PACKAGE_VERSION_PREFIX}.${getNativeVersion()}-${getBuildNumber()}`,
  });
  handleUncaughtErrors(crashReporter.captureException);
}
