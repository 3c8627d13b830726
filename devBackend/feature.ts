import type {IncomingHttpHeaders} from 'node:http';

import type {z} from 'zod';

import type {BodyOf, Endpoint, QueryOf, ResponseOf} from '../src/gen/didodoVazaz/endpoint';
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

interface EndpointCall<RequestedEndpoint> {
  state: DevState;
  body: BodyOf<RequestedEndpoint>;
  /** As it came: the operation's own parameters and those that stand on every request, all texts. */
  query: Partial<Record<keyof QueryOf<RequestedEndpoint> | 'city_id' | 'gps_lat' | 'gps_lng' | 'language', string>>;
  files: UploadedFile[];
  /** Keeps an uploaded file until the next reset; the backend serves it under the url. */
  keepFile(file: UploadedFile): {id: number; url: string};
  /** The address of a kept file, or nothing for an unknown id. */
  findFileUrl(id: number): string | undefined;
  /** A mail is a line on the backend's console. */
  sendMail(address: string, text: string): void;
  /** Changes the state some time later, unless it is reset before. The state may have changed a lot by then. */
  scheduleChange(seconds: number, change: (state: DevState) => void): void;
  /** Signs an access token; its lifetime follows the test controls. */
  issueAccessToken(user: User): string;
}

type HandlerOptions<RequestedEndpoint, CallType> = {
  /** Gives the reply's data, or refuses. */
  handle(call: CallType): ResponseOf<RequestedEndpoint> | Promise<ResponseOf<RequestedEndpoint>>;
} & (BodyOf<RequestedEndpoint> extends undefined
  ? {body?: undefined}
  : {
      /** What the body must look like; any other is refused before the handler runs. */
      body: z.ZodType<BodyOf<RequestedEndpoint>>;
    });

export interface EndpointHandler {
  endpoint: Endpoint;
  needsUser: boolean;
  roles?: readonly ChargerType[];
  body?: z.ZodType;
  handle(call: unknown): unknown;
}

/** Answers an operation for logged-in workers; `roles` names those who may call it, every worker by default. */
export function createHandler<RequestedEndpoint extends Endpoint>(
  endpoint: RequestedEndpoint,
  options: HandlerOptions<RequestedEndpoint, EndpointCall<RequestedEndpoint> & {user: User}> & {
    roles?: readonly ChargerType[];
  },
): EndpointHandler {
  if (endpoint.auth === 'none') throw new Error(`${endpoint.path} comes without a token: use answerAnyone`);
  return {endpoint, needsUser: true, ...(options as unknown as Omit<EndpointHandler, 'endpoint' | 'needsUser'>)};
}

/** Answers an operation without looking at the access token. */
export function createPublicHandler<RequestedEndpoint extends Endpoint>(
  endpoint: RequestedEndpoint,
  options: HandlerOptions<RequestedEndpoint, EndpointCall<RequestedEndpoint>>,
): EndpointHandler {
  return {endpoint, needsUser: false, ...(options as unknown as Omit<EndpointHandler, 'endpoint' | 'needsUser'>)};
}

/** A call to a service beside the API, which has neither its envelope nor its access tokens. */
export interface ServiceCall extends Pick<EndpointCall<Endpoint>, 'state' | 'files' | 'keepFile' | 'findFileUrl'> {
  /** What stands in place of the path's `{names}`. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
}

export interface ServiceHandler {
  verb: HttpMethod;
  /** "/desk/request/{id}" takes any id. */
  path: string;
  handle(call: ServiceCall): {status?: number; body: unknown};
}

export interface HttpResponse {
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
  addPatchDefaults?(patch: DeepPartial<DevState>, state: DevState): DeepPartial<DevState>;
  handlers?: EndpointHandler[];
  services?: ServiceHandler[];
  /** Other addresses of the backend, keyed by their beginning: "/__map/" serves "/__map/style.json". */
  pages?: Record<`/__${string}/`, (rest: string, state: DevState, origin: string) => HttpResponse | undefined>;
}
