export interface CrashReporter {
  captureException(error: unknown): void;
}
