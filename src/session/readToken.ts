import {HttpClientError} from '../http/HttpClientError';

/** An answer without the token that was asked for is a failed one. */
export function readToken<Name extends string>(
  response: {[Key in Name]?: unknown} | null | undefined,
  name: Name,
): string {
  const token = response?.[name];
  if (typeof token !== 'string' || !token) throw new HttpClientError.ResponseBodyParseError();
  return token;
}
