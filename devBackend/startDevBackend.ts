import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {setTimeout as sleep} from 'node:timers/promises';

import {ApiError, type ResponseEnvelope, throwApiError} from './apiError';
import {DevControls, type ScriptedResponse, testControlBodySchemas} from './DevControls';
import type {DevState} from './devState';
import type {EndpointHandler, HttpResponse, UploadedFile} from './feature';
import type {User} from './features/users';
import {loadFeatures} from './loadFeatures';
import {BACKEND_HOST, BACKEND_ORIGIN} from './origin';
import {type ParsedRequestBody, readRequestBody} from './readRequestBody';
import {assertHasRole} from './roles';
import {serveWebApp} from './serveWebApp';

const API_URL_PATH = '/__virtual/didodovazaz';
const UPLOADS_URL_PATH = '/__files/';
const toUploadUrl = (id: number) => `${BACKEND_ORIGIN}${UPLOADS_URL_PATH}${id}`;

interface DevBackendOptions {
  /** Defaults to 0, which picks a free port. */
  port?: number;
  scenario?: string;
}

export interface DevBackend {
  url: string;
  port: number;
  controls: DevControls;
  close(): Promise<void>;
}

const createJsonResponse = (value: unknown, status = 200): HttpResponse => ({
  type: 'application/json; charset=utf-8',
  content: JSON.stringify(value ?? null),
  status,
});

function parseQueryParameters(url: URL): Record<string, string | string[]> {
  return Object.fromEntries(
    [...new Set(url.searchParams.keys())].map(name => {
      const values = url.searchParams.getAll(name);
      return [name, values.length > 1 ? values : values[0]!];
    }),
  );
}

function authenticateUser({roles}: EndpointHandler, header: string | undefined, controls: DevControls): User {
  const token = /^Bearer (.+)$/.exec(header ?? '')?.[1];
  const user = token && controls.liveState.users[controls.accessTokens.verify(token)];
  if (!user) throwApiError(503, 'NOT_AUTHORIZED');
  if (roles) assertHasRole(user, roles);
  return user;
}

function validateRequestBody({body: schema}: EndpointHandler, value: unknown): unknown {
  if (!schema) return value;
  const result = schema.safeParse(value ?? {});
  if (result.success) return result.data;
  throw new ApiError({
    code: 702,
    message: 'INVALID_REQUEST',
    validation_errors: result.error.issues.map(({path, message}) => ({property: path.join('.'), error: message})),
  });
}

/** Returns undefined if the connection should be closed without a response. */
async function applyScriptedResponse(
  scripted: ScriptedResponse | undefined,
  getRealResponse: () => Promise<HttpResponse | undefined>,
): Promise<HttpResponse | undefined> {
  if (scripted?.delayMs) await sleep(scripted.delayMs);
  if (scripted?.drop === true) return undefined;
  if (scripted?.reply !== undefined) return createJsonResponse(scripted.reply, scripted.status);
  if (scripted?.text !== undefined || scripted?.status !== undefined) {
    const {text = '', status} = scripted;
    return {type: /^\s*[[{]/.test(text) ? 'application/json' : 'text/html; charset=utf-8', content: text, status};
  }
  const response = await getRealResponse();
  return scripted?.drop === 'answer' ? undefined : response;
}

export async function startDevBackend({port = 0, scenario}: DevBackendOptions = {}): Promise<DevBackend> {
  const features = loadFeatures();
  const handlerByOperation = new Map(
    Object.values(features)
      .flatMap(feature => feature.handlers ?? [])
      .map(one => [`${one.endpoint.verb} ${one.endpoint.path}`, one]),
  );
  const services = Object.values(features)
    .flatMap(feature => feature.services ?? [])
    .map(service => ({
      ...service,
      pattern: new RegExp(`^${service.verb} ${service.path.replace(/\{(\w+)\}/g, '(?<$1>[^/]+)')}$`),
    }));
  const pages = Object.values(features).flatMap(feature => Object.entries(feature.pages ?? {}));
  const controls = new DevControls(features);
  controls.reset({scenario});

  const fileAccess = {
    keepFile(file: UploadedFile) {
      const id = controls.files.size + 1;
      controls.files.set(id, file);
      return {id, url: toUploadUrl(id)};
    },
    findFileUrl: (id: number) => (controls.files.has(id) ? toUploadUrl(id) : undefined),
  };

  function callService(
    operation: string,
    {headers}: IncomingMessage,
    body: ParsedRequestBody,
  ): HttpResponse | undefined {
    for (const {pattern, handle} of services) {
      const match = pattern.exec(operation);
      if (!match) continue;
      const call = {state: controls.liveState, params: {...match.groups}, headers, body: body.value, files: body.files};
      const reply = handle({...call, ...fileAccess});
      return createJsonResponse(reply.body, reply.status);
    }
    return undefined;
  }

  async function callEndpoint(
    operation: string,
    url: URL,
    token: string | undefined,
    body: ParsedRequestBody,
  ): Promise<ResponseEnvelope> {
    const handler = handlerByOperation.get(operation);
    if (!handler) {
      const text = `The development backend does not answer ${operation}.`;
      return {code: 404, message: 'NOT_BUILT', error_data: {title: 'Not built', text}};
    }
    try {
      const data = await handler.handle({
        state: controls.liveState,
        user: handler.needsUser ? authenticateUser(handler, token, controls) : undefined,
        body: validateRequestBody(handler, body.value),
        query: Object.fromEntries(url.searchParams),
        files: body.files,
        ...fileAccess,
        sendMail: (address: string, text: string) =>
          console.log(`Mail to ${address}: ${text.replaceAll(BACKEND_HOST, url.host)}`),
        scheduleChange: (seconds: number, change: (state: DevState) => void) =>
          controls.scheduleChange(seconds, change),
        issueAccessToken: ({id}: User) => controls.accessTokens.issue(id),
      });
      return {code: 0, data};
    } catch (error) {
      if (error instanceof ApiError) return error.envelope;
      throw error;
    }
  }

  /** Returns undefined if the connection should be closed without a response. */
  async function handleApiRequest(url: URL, name: string, request: IncomingMessage): Promise<HttpResponse | undefined> {
    const entry: DevControls['requestLog'][number] = {
      method: request.method ?? '',
      path: name,
      query: parseQueryParameters(url),
      headers: request.headers,
      at: Date.now(),
    };
    controls.requestLog.push(entry);
    const scripted = controls.takeScriptedResponse(name);
    const body = await readRequestBody(request);
    entry.body = body.logged;
    return applyScriptedResponse(scripted, async () => {
      const operation = `${request.method} ${name}`;
      return (
        callService(operation, request, body) ??
        createJsonResponse(await callEndpoint(operation, url, request.headers.authorization, body))
      );
    });
  }

  async function handleControlRequest(url: URL, request: IncomingMessage): Promise<HttpResponse> {
    const {value} = await readRequestBody(request);
    const call = `${request.method} ${url.pathname.slice('/__dev/'.length)}`;
    try {
      switch (call) {
        case 'GET state':
          return createJsonResponse(controls.liveState);
        case 'GET requests':
          return createJsonResponse(controls.getRequests(url.searchParams.get('path') ?? undefined));
        case 'DELETE requests':
          controls.clearRequests();
          break;
        case 'POST reset':
          controls.reset(testControlBodySchemas.reset.parse(value ?? {}));
          break;
        case 'PATCH state':
          controls.patchState(testControlBodySchemas.patch.parse(value));
          break;
        case 'POST answers':
          controls.scriptResponse(testControlBodySchemas.answers.parse(value));
          break;
        case 'POST tokens':
          controls.setTokenLifetimes(testControlBodySchemas.tokens.parse(value).lifetimesSeconds);
          break;
        default:
          return createJsonResponse({error: `There is no test control ${call}`}, 404);
      }
      return createJsonResponse({});
    } catch (error) {
      return createJsonResponse({error: error instanceof Error ? error.message : String(error)}, 400);
    }
  }

  async function getResponse(request: IncomingMessage): Promise<HttpResponse | undefined> {
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    if (url.pathname.startsWith(`${API_URL_PATH}/`))
      return handleApiRequest(url, url.pathname.slice(API_URL_PATH.length), request);
    if (url.pathname.startsWith('/__dev/')) return handleControlRequest(url, request);
    if (url.pathname.startsWith(UPLOADS_URL_PATH)) {
      const file = controls.files.get(Number(url.pathname.slice(UPLOADS_URL_PATH.length)));
      if (file) return {type: file.type, content: file.content};
    }
    for (const [start, serve] of pages) {
      const page = url.pathname.startsWith(start)
        ? serve(decodeURIComponent(url.pathname.slice(start.length)), controls.liveState)
        : undefined;
      if (page) return applyScriptedResponse(controls.takeScriptedResponse(url.pathname), async () => page);
    }
    if (url.pathname.startsWith('/__'))
      return createJsonResponse({error: `The backend serves no ${url.pathname}`}, 404);
    return serveWebApp(decodeURIComponent(url.pathname));
  }

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    response.setHeader('access-control-allow-origin', '*');
    // Don't reuse connections. If a reused connection breaks, browsers silently repeat the request, so tests that drop
    // connections would see a second request.
    response.shouldKeepAlive = false;
    if (request.method === 'OPTIONS') {
      response.setHeader('access-control-allow-methods', 'GET, POST, PATCH, DELETE');
      const serviceDeskHeaders = 'x-atlassian-token, x-experimentalapi';
      response.setHeader('access-control-allow-headers', `authorization, content-type, accept, ${serviceDeskHeaders}`);
      response.writeHead(204).end();
      return;
    }
    const page = await getResponse(request).catch((error: unknown): HttpResponse => {
      console.error(`${request.method} ${request.url}`, error);
      return {type: 'text/plain', status: 500, content: `The development backend failed: ${String(error)}`};
    });
    if (!page) {
      request.socket.destroy();
      return;
    }
    const {type, status = 200, content} = page;
    const host = request.headers.host ?? BACKEND_HOST;
    const headers = {'content-type': type, 'cache-control': 'no-cache'};
    // Browsers can only seek in a video if the server supports range requests.
    const range = typeof content !== 'string' && /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '');
    if (range && Number(range[1]) < content.length) {
      const start = Number(range[1]);
      const end = Math.min(Number(range[2] || Infinity), content.length - 1);
      response
        .writeHead(206, {...headers, 'content-range': `bytes ${start}-${end}/${content.length}`})
        .end(content.subarray(start, end + 1));
      return;
    }
    response
      .writeHead(status, headers)
      .end(typeof content === 'string' ? content.replaceAll(BACKEND_HOST, host) : content);
  }

  const server = createServer((request, response) => void handle(request, response));
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', resolve);
  });
  const {port: openPort} = server.address() as AddressInfo;
  return {
    url: `http://localhost:${openPort}`,
    port: openPort,
    controls,
    close: () =>
      new Promise((resolve, reject) => {
        controls.cancelScheduledChanges();
        server.close(error => (error ? reject(error) : resolve()));
        server.closeAllConnections();
      }),
  };
}
