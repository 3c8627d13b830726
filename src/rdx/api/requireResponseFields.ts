import {HttpClientError} from '../../http/HttpClientError';

/** Throws an error if a successful response lacks fields that a screen needs. */
export function requireResponseFields<Result extends object>(
  response: Result | undefined,
  ...names: (keyof Result)[]
): void {
  if (!response || names.some(name => response[name] == null)) throw new HttpClientError.ResponseBodyParseError();
}
