export interface ResponseEnvelope {
  code: number;
  message?: string;
  data?: unknown;
  error_data?: unknown;
  validation_errors?: unknown;
}

export class ApiError extends Error {
  constructor(readonly envelope: ResponseEnvelope) {
    super(envelope.message);
  }
}

/** Throws an error that the backend sends to the app as an error response. */
export function throwApiError(code: number, message: string, errorData?: unknown): never {
  throw new ApiError({code, message, ...(errorData === undefined ? {} : {error_data: errorData})});
}
