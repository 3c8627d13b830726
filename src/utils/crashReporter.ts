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
 * Sends an error's name, message and stack, the one value that the caller adds, and nothing else: actions, requests
 * and addresses hold credentials and positions. Without an endpoint, or before the start, it stays silent.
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
      // A lost report must not become an error of its own.
    });
  },
};

export function startCrashReporting(startOptions: CrashReporterOptions): void {
  options = startOptions;
}
