import type {z} from 'zod';

import type {DevState} from './devState';
import type {User} from './features/users';
import type {SeededRandom} from './seededRandom';

export interface UploadedFile {
  /** The name of the multipart part. */
  name: string;
  fileName: string;
  type: string;
  size: number;
  content: Buffer;
}

/** `jwt` needs a valid access token; `optional` takes one when it comes; `none` ignores it. */
export type Auth = 'jwt' | 'optional' | 'none';

export interface Call<Body, A extends Auth> {
  state: DevState;
  user: A extends 'jwt' ? User : A extends 'optional' ? User | undefined : undefined;
  body: Body;
  query: Record<string, string>;
  files: UploadedFile[];
  /** Keeps an uploaded file until the next reset; the backend serves it under the url. */
  keepFile(file: UploadedFile): {id: number; url: string};
  /** Address of this backend as the app reached it, for pictures and other links in replies. */
  origin: string;
  /** Signs an access token; its lifetime follows the test controls. */
  issueAccessToken(user: User): string;
}

export interface EndpointOptions<Body, A extends Auth> {
  auth?: A;
  /** The worker needs one of these roles; without the list every role may call. */
  roles?: readonly string[];
  /** What the body must look like; a different one is refused before the handler runs. */
  body?: z.ZodType<Body>;
  handle(call: Call<Body, A>): unknown;
}

export interface Endpoint {
  path: string;
  auth: Auth;
  roles?: readonly string[];
  body?: z.ZodType;
  handle(call: Call<unknown, Auth>): unknown;
}

export function endpoint<Body = unknown, A extends Auth = 'jwt'>(
  path: string,
  {auth, ...options}: EndpointOptions<Body, A>,
): Endpoint {
  return {path, auth: auth ?? 'jwt', ...options} as unknown as Endpoint;
}

export interface Page {
  type: string;
  content: string | Buffer;
  status?: number;
}

export interface Feature {
  /** The collections of a new city. */
  seed?(random: SeededRandom): Partial<DevState>;
  /** Named variations of the city, made by changing its state. */
  dataSets?: Record<string, (state: DevState, random: SeededRandom) => void>;
  endpoints?: Endpoint[];
  /** Other addresses of the backend, keyed by their beginning: "/__map/" serves "/__map/style.json". */
  pages?: Record<`/__${string}/`, (rest: string, state: DevState, origin: string) => Page | undefined>;
}
