/** Envelope that the backend wraps around every response. */
export interface ZelvoServerResponse {
  code: number;
  /** The server's error key, if the request failed. */
  message?: string;
  data?: unknown;
  /** Usually an object, but the server doesn't guarantee it. */
  error_data?: unknown;
  validation_errors?: unknown;
}
