/** Throw this error to stop `promiseRetry` from retrying. */
export class AbortError extends Error {
  // Set explicitly, because minification changes class names.
  readonly name = 'AbortError';
}
