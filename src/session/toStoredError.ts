interface ServerReply {
  code?: number;
  message?: string;
  error_data?: unknown;
  validation_errors?: unknown;
}

export interface StoredError {
  message: string;
  response?: ServerReply;
}

/**
 * The part of an error that may be stored: it survives JSON, where an Error loses its message,
 * and leaves out the request, whose body may hold a password.
 */
export function toStoredError(error: Error & {response?: ServerReply}): StoredError {
  const {message, response} = error;
  if (!response) return {message};
  const {code, message: replyMessage, error_data, validation_errors} = response;
  return {message, response: {code, message: replyMessage, error_data, validation_errors}};
}
