export interface StoredError {
  message: string;
  response?: {
    code?: number;
    message?: string;
    error_data?: {title?: string; text?: string; type?: string} | null;
  };
  validatorResults?: ReadonlyArray<{property: string; error: string}>;
}

/**
 * Returns the part of an error that can be stored. Unlike an `Error`, the result keeps its message when it's converted
 * to JSON. The request is omitted, because its body may contain a password.
 */
export function toStoredError({message, response, validatorResults}: StoredError): StoredError {
  return {
    message,
    ...(response && {
      response: {code: response.code, message: response.message, error_data: response.error_data},
    }),
    ...(validatorResults && {validatorResults}),
  };
}
