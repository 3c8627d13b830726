/** Ends the repeating of a call at once. */
export class AbortError extends Error {
  // Written out: a class's own name does not survive minifying.
  readonly name = 'AbortError';
}
