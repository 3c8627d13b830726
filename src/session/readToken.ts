import {HttpClientError} from '../http/HttpClientError';

/** Returns the token from a response. Throws an error if it is missing, so that the request fails. */
export function readToken<Name extends string>(
  response: {[Key in Name]?: unknown} | null | undefined,
  name: Name,
): string {
  const token = response?.[name];
  if (typeof token !== 'string' || !token) throw new HttpClientError.ResponseBodyParseError();
  return token;
}
