/** The text of whatever was caught. */
export const getErrorMessage = (error: unknown): string => (error instanceof Error ? error.message : String(error));
