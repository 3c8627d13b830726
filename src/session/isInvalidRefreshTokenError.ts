interface ServerResponseErrorLike {
  getClassName?(): string;
  response?: {code?: number};
}

const refusingCodes: unknown[] = [210, 702];

/** True for a reply that refuses the refresh token itself; a 702 with validation errors is of another class. */
export function isInvalidRefreshTokenError(error: Error & ServerResponseErrorLike): boolean {
  return error.getClassName?.() === 'ServerResponseError' && refusingCodes.includes(error.response?.code);
}
