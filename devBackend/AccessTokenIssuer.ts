import {randomBytes} from 'node:crypto';

import jwt from 'jsonwebtoken';

import {throwApiError} from './apiError';

const DEFAULT_TOKEN_LIFETIME_SECONDS = 3600;

export class AccessTokenIssuer {
  private readonly key = randomBytes(32);
  /**
   * Tests set this to make tokens expire early. Each new token takes the next lifetime from the list. Once the list is
   * empty, new tokens get the default lifetime.
   */
  lifetimesSeconds: number[] = [];

  issue(chargerId: number): string {
    const lifetime = this.lifetimesSeconds.shift() ?? DEFAULT_TOKEN_LIFETIME_SECONDS;
    // The random ID keeps tokens unique, even if a worker gets two of them within the same second.
    return jwt.sign({data: {charger_id: chargerId}}, this.key, {
      expiresIn: lifetime,
      jwtid: randomBytes(8).toString('hex'),
    });
  }

  /** Returns the worker's ID. Throws an API error if the token is invalid or has expired. */
  verify(token: string): number {
    try {
      return (jwt.verify(token, this.key, {algorithms: ['HS256']}) as {data: {charger_id: number}}).data.charger_id;
    } catch (error) {
      if (error instanceof jwt.TokenExpiredError) {
        throwApiError(503, 'NOT_AUTHORIZED', {expiredAt: error.expiredAt.toISOString()});
      }
      throwApiError(503, 'NOT_AUTHORIZED');
    }
  }
}
