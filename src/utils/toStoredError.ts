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
 * The part of an error that may be stored: it survives JSON, where an Error loses its message,
 * and leaves out the request, whose body may hold a password.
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
