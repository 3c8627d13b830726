interface LoginError {
  message?: string;
  response?: {message?: unknown};
}

/** True if the server rejected the login, so retrying won't help. */
export function isAuthenticationError(error: unknown): boolean {
  const {message, response} = (error ?? {}) as LoginError;
  const serverMessage = typeof response?.message === 'string' ? response.message : '';
  return ['INVALID_CREDENTIALS', 'CHARGER_NOT_ACTIVE'].includes(serverMessage || message || '');
}
