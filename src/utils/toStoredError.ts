interface ServerReply {
  code?: number;
  message?: string;
  error_data?: unknown;
  validation_errors?: unknown;
}

export interface StoredError {
  message: string;
  response?: ServerReply;
  validatorResults?: unknown;
}

/**
 * The part of an error that may be stored: it survives JSON, where an Error loses its message,
 * and leaves out the request, whose body may hold a password.
 */
export function toStoredError({message, response, validatorResults}: StoredError): StoredError {
  return {
    message,
    ...(response && {
      response: {
        code: response.code,
        message: response.message,
        error_data: response.error_data,
        validation_errors: response.validation_errors,
      },
    }),
    ...(validatorResults !== undefined && {validatorResults}),
  };
}
