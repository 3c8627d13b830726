interface CrashReportMetadata {
  key: string;
  value?: string | number;
}

export interface CrashReporter {
  captureException(error: unknown, metadata?: CrashReportMetadata): void;
}

interface CrashReporterOptions {
  dsn?: string;
  release: string;
  environment?: string;
  dist: string;
}

let options: CrashReporterOptions | undefined;

/**
 * Reports only the error's name, message and stack, the app's version and environment, and one optional value from the
 * caller. Actions, requests and URLs aren't included, because they may contain credentials and positions. Does nothing
 * without a DSN or before `startCrashReporting` is called.
 */
export const crashReporter: CrashReporter = {
  captureException(error, metadata) {
    if (!options?.dsn) return;
    const {dsn, ...build} = options;
    const {name, message, stack} = error instanceof Error ? error : new Error(String(error));
    const body = JSON.stringify({
      ...build,
      name,
      message,
      stack,
      ...(metadata && {metadata: {[metadata.key]: metadata.value}}),
      timestamp: new Date().toISOString(),
    });
    fetch(dsn, {method: 'POST', headers: {'Content-Type': 'application/json'}, body}).catch(() => {
      // Ignore failed reports, so that they don't cause further errors.
    });
  },
};

export function startCrashReporting(startOptions: CrashReporterOptions): void {
  options = startOptions;
}
