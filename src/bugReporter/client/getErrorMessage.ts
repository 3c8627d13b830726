/** Also handles thrown values that aren't errors. */
export const getErrorMessage = (error: unknown): string => (error instanceof Error ? error.message : String(error));
