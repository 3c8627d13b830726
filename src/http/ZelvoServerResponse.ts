/** The envelope of every reply of the backend. */
export interface ZelvoServerResponse {
  code: number;
  /** On errors the server's error key. */
  message?: string;
  data?: unknown;
  /** Usually a record, but nothing holds the server to it. */
  error_data?: unknown;
  validation_errors?: unknown;
}
