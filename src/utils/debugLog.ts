// Logging is disabled in all builds, because log lines may contain tokens and positions.
export const debugLog = (..._values: unknown[]): void => {};

export const debugError = (..._values: unknown[]): void => {};
