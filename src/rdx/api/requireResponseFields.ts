import {HttpClientError} from '../../http/HttpClientError';

/** Refuses a success that lacks what a screen can't be drawn without. */
export function requireResponseFields<Result extends object>(
  response: Result | undefined,
  ...names: (keyof Result)[]
): void {
  if (!response || names.some(name => response[name] == null)) throw new HttpClientError.ResponseBodyParseError();
}
