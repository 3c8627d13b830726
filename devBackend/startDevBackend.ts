import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import path from 'node:path';
import {setTimeout as sleep} from 'node:timers/promises';

import {controlBodies, DevControls} from './DevControls';
import type {DevState} from './devState';
import type {Answer, Page, UploadedFile} from './feature';
import type {User} from './features/users';
import {loadFeatures} from './loadFeatures';
import {BUILT_HOST, ORIGIN} from './origin';
import {readBody, type ReceivedBody} from './readBody';
import {type Envelope, Refusal, refuse} from './refuse';
import {WebApp} from './webApp';

const API = '/__virtual/didodovazaz';
const FILES = '/__files/';
const toFileUrl = (id: number) => `${ORIGIN}${FILES}${id}`;

interface Options {
  /** 0 takes a free port. */
  port?: number;
  /** Folder of the built web app. */
  webRoot: string;
  scenario?: string;
}

export interface DevBackend {
  url: string;
  port: number;
  controls: DevControls;
  close(): Promise<void>;
}

const json = (value: unknown, status = 200): Page => ({
  type: 'application/json; charset=utf-8',
  content: JSON.stringify(value ?? null),
  status,
});

function collectQuery(url: URL): Record<string, string | string[]> {
  return Object.fromEntries(
    [...new Set(url.searchParams.keys())].map(name => {
      const values = url.searchParams.getAll(name);
      return [name, values.length > 1 ? values : values[0]!];
    }),
  );
}

function findUser({roles}: Answer, header: string | undefined, controls: DevControls): User {
  const token = /^Bearer (.+)$/.exec(header ?? '')?.[1];
  const user = token && controls.live.users[controls.accessTokens.verify(token)];
  if (!user) refuse(503, 'NOT_AUTHORIZED');
  if (roles && !roles.some(role => user.roles.includes(role))) {
    refuse(1006, 'NOT_ENOUGH_PERMISSIONS', {permissions: roles, type: 'oneOf'});
  }
  return user;
}

function checkBody({body: schema}: Answer, value: unknown): unknown {
  if (!schema) return value;
  const result = schema.safeParse(value ?? {});
  if (result.success) return result.data;
  throw new Refusal({
    code: 702,
    message: 'INVALID_REQUEST',
    validation_errors: result.error.issues.map(({path, message}) => ({property: path.join('.'), error: message})),
  });
}

export async function startDevBackend({port = 0, webRoot, scenario}: Options): Promise<DevBackend> {
  const features = loadFeatures();
  const answers = new Map(
    Object.values(features)
      .flatMap(feature => feature.answers ?? [])
      .map(one => [`${one.row.verb} ${one.row.path}`, one]),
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
  const webApp = new WebApp(path.resolve(webRoot));

  const fileAccess = {
    keepFile(file: UploadedFile) {
      const id = controls.files.size + 1;
      controls.files.set(id, file);
      return {id, url: toFileUrl(id)};
    },
    findFileUrl: (id: number) => (controls.files.has(id) ? toFileUrl(id) : undefined),
  };

  function callService(operation: string, {headers}: IncomingMessage, body: ReceivedBody): Page | undefined {
    for (const {pattern, handle} of services) {
      const match = pattern.exec(operation);
      if (!match) continue;
      const call = {state: controls.live, params: {...match.groups}, headers, body: body.value, files: body.files};
      const reply = handle({...call, ...fileAccess});
      return json(reply.body, reply.status);
    }
    return undefined;
  }

  async function callAnswer(
    operation: string,
    url: URL,
    token: string | undefined,
    body: ReceivedBody,
  ): Promise<Envelope> {
    const found = answers.get(operation);
    if (!found) {
      const text = `The development backend does not answer ${operation}.`;
      return {code: 404, message: 'NOT_BUILT', error_data: {title: 'Not built', text}};
    }
    try {
      const data = await found.handle({
        state: controls.live,
        user: found.needsUser ? findUser(found, token, controls) : undefined,
        body: checkBody(found, body.value),
        query: Object.fromEntries(url.searchParams),
        files: body.files,
        ...fileAccess,
        sendMail: (address: string, text: string) =>
          console.log(`Mail to ${address}: ${text.replaceAll(BUILT_HOST, url.host)}`),
        later: (seconds: number, change: (state: DevState) => void) => controls.later(seconds, change),
        issueAccessToken: ({id}: User) => controls.accessTokens.issue(id),
      });
      return {code: 0, data};
    } catch (error) {
      if (error instanceof Refusal) return error.envelope;
      throw error;
    }
  }

  /** Undefined when the connection is to be cut. */
  async function answerApi(url: URL, name: string, request: IncomingMessage): Promise<Page | undefined> {
    const entry: DevControls['log'][number] = {
      method: request.method ?? '',
      path: name,
      query: collectQuery(url),
      headers: request.headers,
      at: Date.now(),
    };
    controls.log.push(entry);
    const scripted = controls.nextAnswer(name);
    const body = await readBody(request);
    entry.body = body.logged;
    if (scripted?.delayMs) await sleep(scripted.delayMs);
    if (scripted?.drop === true) return undefined;
    if (scripted?.reply !== undefined) return json(scripted.reply, scripted.status);
    if (scripted?.text !== undefined || scripted?.status !== undefined) {
      const {text = '', status} = scripted;
      return {type: /^\s*[[{]/.test(text) ? 'application/json' : 'text/html; charset=utf-8', content: text, status};
    }
    const operation = `${request.method} ${name}`;
    const page =
      callService(operation, request, body) ??
      json(await callAnswer(operation, url, request.headers.authorization, body));
    return scripted?.drop === 'answer' ? undefined : page;
  }

  async function answerControl(url: URL, request: IncomingMessage): Promise<Page> {
    const {value} = await readBody(request);
    const call = `${request.method} ${url.pathname.slice('/__dev/'.length)}`;
    try {
      switch (call) {
        case 'GET state':
          return json(controls.live);
        case 'GET requests':
          return json(controls.requests(url.searchParams.get('path') ?? undefined));
        case 'DELETE requests':
          controls.clearRequests();
          break;
        case 'POST reset':
          controls.reset(controlBodies.reset.parse(value ?? {}));
          break;
        case 'PATCH state':
          controls.patch(controlBodies.patch.parse(value));
          break;
        case 'POST answers':
          controls.answers(controlBodies.answers.parse(value));
          break;
        case 'POST tokens':
          controls.tokens(controlBodies.tokens.parse(value).lifetimesSeconds);
          break;
        default:
          return json({error: `There is no test control ${call}`}, 404);
      }
      return json({});
    } catch (error) {
      return json({error: error instanceof Error ? error.message : String(error)}, 400);
    }
  }

  async function findPage(request: IncomingMessage): Promise<Page | undefined> {
    const url = new URL(request.url ?? '/', `http://${request.headers.host ?? 'localhost'}`);
    if (url.pathname.startsWith(`${API}/`)) return answerApi(url, url.pathname.slice(API.length), request);
    if (url.pathname.startsWith('/__dev/')) return answerControl(url, request);
    if (url.pathname.startsWith(FILES)) {
      const file = controls.files.get(Number(url.pathname.slice(FILES.length)));
      if (file) return {type: file.type, content: file.content};
    }
    for (const [start, serve] of pages) {
      const page = url.pathname.startsWith(start)
        ? serve(decodeURIComponent(url.pathname.slice(start.length)), controls.live, url.origin)
        : undefined;
      if (page) return page;
    }
    if (url.pathname.startsWith('/__')) return json({error: `The backend serves no ${url.pathname}`}, 404);
    return webApp.serve(decodeURIComponent(url.pathname));
  }

  async function handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    response.setHeader('access-control-allow-origin', '*');
    // A browser silently repeats a request that was cut off on a connection it had used before.
    response.shouldKeepAlive = false;
    if (request.method === 'OPTIONS') {
      response.setHeader('access-control-allow-methods', 'GET, POST, PATCH, DELETE');
      const serviceDeskHeaders = 'x-atlassian-token, x-experimentalapi';
      response.setHeader('access-control-allow-headers', `authorization, content-type, accept, ${serviceDeskHeaders}`);
      response.writeHead(204).end();
      return;
    }
    const page = await findPage(request).catch((error: unknown): Page => {
      console.error(`${request.method} ${request.url}`, error);
      return {type: 'text/plain', status: 500, content: `The development backend failed: ${String(error)}`};
    });
    if (!page) {
      request.socket.destroy();
      return;
    }
    const {type, status = 200, content} = page;
    const host = request.headers.host ?? BUILT_HOST;
    const headers = {'content-type': type, 'cache-control': 'no-cache'};
    // A browser moves about in a video only when it is given the part it asks for.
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
      .end(typeof content === 'string' ? content.replaceAll(BUILT_HOST, host) : content);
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
        controls.forgetChanges();
        server.close(error => (error ? reject(error) : resolve()));
        server.closeAllConnections();
      }),
  };
}
