import {HttpClientError} from '../http/HttpClientError';

/** Returns the token with this name from a response. If it's missing, throws an error so that the request fails. */
export function requireTokenFromResponse<Name extends string>(
  response: {[Key in Name]?: unknown} | null | undefined,
  name: Name,
): string {
  const token = response?.[name];
  if (typeof token !== 'string' || !token) throw new HttpClientError.ResponseBodyParseError();
  return token;
}
