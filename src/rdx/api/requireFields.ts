import {HttpClientError} from '../../http/HttpClientError';

/** Refuses a success that lacks what a screen can't be drawn without. */
export function requireFields<Reply extends object>(reply: Reply | undefined, ...names: (keyof Reply)[]): void {
  if (!reply || names.some(name => reply[name] == null)) throw new HttpClientError.ResponseBodyParseError();
}
