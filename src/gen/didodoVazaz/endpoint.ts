import type {HttpMethod} from '../../http/HttpMethod';
import type {HttpRequestOptions} from '../../http/HttpRequestArgs';

/** Types of an operation's payload and response. The type of the response is `unknown` until a feature uses it. */
export interface EndpointTypes {
  query?: object;
  body?: object;
  files?: object;
  reply?: unknown;
}

export type PayloadPart = 'query' | 'body' | 'files';

/** Names of the payload parts, in the order of the method's parameters. */
type PayloadPartsOf<Types> = [
  ...(Types extends {query: object} ? ['query'] : []),
  ...(Types extends {body: object} ? ['body'] : []),
  ...(Types extends {files: object} ? ['files'] : []),
];

export interface Endpoint<Types extends EndpointTypes = EndpointTypes> {
  readonly verb: HttpMethod;
  readonly path: string;
  readonly auth: 'JWT' | 'none';
  readonly payload: readonly PayloadPart[];
  /** Never set at runtime. Only exists so that TypeScript can infer the types. */
  readonly types?: Types;
}

type EndpointTypesOf<Row> = Row extends Endpoint<infer Types> ? Types : never;
export type QueryOf<Row> = EndpointTypesOf<Row> extends {query: infer Query} ? Query : undefined;
export type BodyOf<Row> = EndpointTypesOf<Row> extends {body: infer Body} ? Body : undefined;
export type ResponseOf<Row> = EndpointTypesOf<Row> extends {reply: infer Reply} ? Reply : unknown;

type PayloadOf<Row> = [
  ...(EndpointTypesOf<Row> extends {query: infer Query} ? [query: Query] : []),
  ...(EndpointTypesOf<Row> extends {body: infer Body} ? [body: Body] : []),
  ...(EndpointTypesOf<Row> extends {files: infer Files} ? [files: Files] : []),
];

export type ApiMethod<Row> = (
  ...args: [...payload: PayloadOf<Row>, options?: HttpRequestOptions]
) => Promise<ResponseOf<Row>>;

export const defineEndpoint = <Types extends EndpointTypes = Record<never, never>>(
  verb: HttpMethod,
  path: string,
  auth: 'JWT' | 'none',
  ...payload: PayloadPartsOf<Types>
): Endpoint<Types> => ({verb, path, auth, payload});
