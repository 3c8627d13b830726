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
  /** Name of the multipart part. */
  name: string;
  fileName: string;
  type: string;
  size: number;
  content: Buffer;
}

interface EndpointCall<RequestedEndpoint> {
  state: DevState;
  body: BodyOf<RequestedEndpoint>;
  /** Unparsed query parameters: the endpoint's own ones, and those that the app adds to every request. */
  query: Partial<Record<keyof QueryOf<RequestedEndpoint> | 'city_id' | 'gps_lat' | 'gps_lng' | 'language', string>>;
  files: UploadedFile[];
  /** Stores an uploaded file until the next reset. The backend serves the file at the returned URL. */
  keepFile(file: UploadedFile): {id: number; url: string};
  /** Returns the URL of a stored file, or undefined if the ID is unknown. */
  findFileUrl(id: number): string | undefined;
  /** Prints the email to the backend's console. */
  sendMail(address: string, text: string): void;
  /**
   * Runs `change` after a delay, unless the state is reset first. `change` must look up its records again, because
   * other requests may have replaced them in the meantime.
   */
  scheduleChange(seconds: number, change: (state: DevState) => void): void;
  /** Creates an access token. Tests can set its lifetime through the test controls. */
  issueAccessToken(user: User): string;
}

type EndpointHandlerOptions<RequestedEndpoint, CallType> = {
  /** Returns the response data or throws an API error. */
  handle(call: CallType): ResponseOf<RequestedEndpoint> | Promise<ResponseOf<RequestedEndpoint>>;
} & (BodyOf<RequestedEndpoint> extends undefined
  ? {body?: undefined}
  : {
      /** Schema of the request body. Requests that don't match it are rejected before the handler runs. */
      body: z.ZodType<BodyOf<RequestedEndpoint>>;
    });

export interface EndpointHandler {
  endpoint: Endpoint;
  needsUser: boolean;
  roles?: readonly ChargerType[];
  body?: z.ZodType;
  handle(call: unknown): unknown;
}

/**
 * Creates a handler for an endpoint that requires a login. `roles` limits it to workers with at least one of these
 * roles.
 */
export function createEndpointHandler<RequestedEndpoint extends Endpoint>(
  endpoint: RequestedEndpoint,
  options: EndpointHandlerOptions<RequestedEndpoint, EndpointCall<RequestedEndpoint> & {user: User}> & {
    roles?: readonly ChargerType[];
  },
): EndpointHandler {
  if (endpoint.auth === 'none')
    throw new Error(`${endpoint.path} comes without a token: use createPublicEndpointHandler`);
  return {endpoint, needsUser: true, ...(options as unknown as Omit<EndpointHandler, 'endpoint' | 'needsUser'>)};
}

/** Creates a handler for an endpoint that doesn't check the access token. */
export function createPublicEndpointHandler<RequestedEndpoint extends Endpoint>(
  endpoint: RequestedEndpoint,
  options: EndpointHandlerOptions<RequestedEndpoint, EndpointCall<RequestedEndpoint>>,
): EndpointHandler {
  return {endpoint, needsUser: false, ...(options as unknown as Omit<EndpointHandler, 'endpoint' | 'needsUser'>)};
}

/**
 * Request to a service that isn't part of the API, such as the service desk. These services use neither the API's
 * response envelope nor its access tokens.
 */
export interface ExternalServiceCall extends Pick<
  EndpointCall<Endpoint>,
  'state' | 'files' | 'keepFile' | 'findFileUrl'
> {
  /** Values of the `{placeholders}` in the path. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
}

export interface ExternalServiceHandler {
  verb: HttpMethod;
  /** May contain placeholders, as in "/desk/request/{id}". */
  path: string;
  handle(call: ExternalServiceCall): {status?: number; body: unknown};
}

export interface HttpResponse {
  type: string;
  content: string | Buffer;
  status?: number;
}

/**
 * Adds default values for the fields that a test has omitted. Called for each record that a test adds or changes.
 * `known` is the current record, or undefined if the record is new.
 */
export type RecordCompleter<Item> = (id: string, given: DeepPartial<Item>, known: Item | undefined) => object;

export interface BackendFeature {
  /** Returns the initial data for the state fields that this feature adds. */
  seed?(random: SeededRandom): Partial<DevState>;
  /** Keyed by the name of the data set. Each function modifies the default state to create its data set. */
  dataSets?: Record<string, (state: DevState, random: SeededRandom) => void>;
  /** Functions that add default values to the records of a test, keyed by the name of the collection. */
  completeRecord?: {
    [Name in keyof DevState]?: DevState[Name] extends Record<string, infer Item> ? RecordCompleter<Item> : never;
  };
  handlers?: EndpointHandler[];
  services?: ExternalServiceHandler[];
  /** Pages that aren't part of the API, keyed by path prefix. For example, "/__map/" handles "/__map/style.json". */
  pages?: Record<`/__${string}/`, (rest: string, state: DevState) => HttpResponse | undefined>;
}
