/** Returns the message of an `Error`. Converts any other thrown value to text. */
export const getErrorMessage = (error: unknown): string => (error instanceof Error ? error.message : String(error));
