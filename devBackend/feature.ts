import type {IncomingHttpHeaders} from 'node:http';

import type {z} from 'zod';

import type {BodyOf, Endpoint, QueryOf, ReplyOf} from '../src/gen/didodoVazaz/endpoint';
import type {ChargerType} from '../src/gen/didodoVazaz/enums/ChargerType';
import type {HttpMethod} from '../src/http/HttpMethod';
import type {DeepPartial} from './DevControls';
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

interface Call<Row> {
  state: DevState;
  body: BodyOf<Row>;
  /** As it came: the operation's own parameters and those that stand on every request, all texts. */
  query: Partial<Record<keyof QueryOf<Row> | 'city_id' | 'gps_lat' | 'gps_lng' | 'language', string>>;
  files: UploadedFile[];
  /** Keeps an uploaded file until the next reset; the backend serves it under the url. */
  keepFile(file: UploadedFile): {id: number; url: string};
  /** The address of a kept file, or nothing for an unknown id. */
  findFileUrl(id: number): string | undefined;
  /** A mail is a line on the backend's console. */
  sendMail(address: string, text: string): void;
  /** Changes the state some time later, unless it is reset before. The state may have changed a lot by then. */
  later(seconds: number, change: (state: DevState) => void): void;
  /** Signs an access token; its lifetime follows the test controls. */
  issueAccessToken(user: User): string;
}

type Rules<Row, TheCall> = {
  /** Gives the reply's data, or refuses. */
  handle(call: TheCall): ReplyOf<Row> | Promise<ReplyOf<Row>>;
} & (BodyOf<Row> extends undefined
  ? {body?: undefined}
  : {
      /** What the body must look like; any other is refused before the handler runs. */
      body: z.ZodType<BodyOf<Row>>;
    });

export interface Answer {
  row: Endpoint;
  needsUser: boolean;
  roles?: readonly ChargerType[];
  body?: z.ZodType;
  handle(call: unknown): unknown;
}

/** Answers an operation for logged-in workers; `roles` names those who may call it, every worker by default. */
export function answer<Row extends Endpoint>(
  row: Row,
  rules: Rules<Row, Call<Row> & {user: User}> & {roles?: readonly ChargerType[]},
): Answer {
  if (row.auth === 'none') throw new Error(`${row.path} comes without a token: use answerAnyone`);
  return {row, needsUser: true, ...(rules as unknown as Omit<Answer, 'row' | 'needsUser'>)};
}

/** Answers an operation without looking at the access token. */
export function answerAnyone<Row extends Endpoint>(row: Row, rules: Rules<Row, Call<Row>>): Answer {
  return {row, needsUser: false, ...(rules as unknown as Omit<Answer, 'row' | 'needsUser'>)};
}

/** A call to a service beside the API, which has neither its envelope nor its access tokens. */
export interface ServiceCall extends Pick<Call<Endpoint>, 'state' | 'files' | 'keepFile' | 'findFileUrl'> {
  /** What stands in place of the path's `{names}`. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
}

export interface ServiceAnswer {
  verb: HttpMethod;
  /** "/desk/request/{id}" takes any id. */
  path: string;
  handle(call: ServiceCall): {status?: number; body: unknown};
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
  /** Fills in what a test leaves out of new records; called before its patch is merged. */
  completePatch?(patch: DeepPartial<DevState>, state: DevState): DeepPartial<DevState>;
  answers?: Answer[];
  services?: ServiceAnswer[];
  /** Other addresses of the backend, keyed by their beginning: "/__map/" serves "/__map/style.json". */
  pages?: Record<`/__${string}/`, (rest: string, state: DevState, origin: string) => Page | undefined>;
}
