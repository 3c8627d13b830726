export interface Envelope {
  code: number;
  message?: string;
  data?: unknown;
  error_data?: unknown;
  validation_errors?: unknown;
}

export class Refusal extends Error {
  constructor(readonly envelope: Envelope) {
    super(envelope.message);
  }
}

/** Ends a handler with an error reply. */
export function refuse(code: number, message: string, errorData?: unknown): never {
  throw new Refusal({code, message, ...(errorData === undefined ? {} : {error_data: errorData})});
}
