// Log lines may hold tokens and positions, so no build writes them.
export const debugLog = (..._values: unknown[]): void => {};

export const debugError = (..._values: unknown[]): void => {};
