import mapValues from 'lodash/mapValues';
import {z} from 'zod';

import {AccessTokenIssuer} from './AccessTokenIssuer';
import type {DevState} from './devState';
import type {BackendFeature, RecordCompleter, UploadedFile} from './feature';
import {mergePatch} from './mergePatch';
import {SeededRandom} from './seededRandom';

export interface ReceivedRequest {
  method: string;
  path: string;
  /** Keyed by parameter name. If a parameter occurs more than once, its value is an array. */
  query: Record<string, string | string[]>;
  headers: Record<string, string | string[] | undefined>;
  /**
   * The parsed JSON, an array with the parts of a multipart form, or the raw text if the body is neither. Null if there
   * was no body.
   */
  body: unknown;
  /** Unix timestamp in milliseconds. */
  at: number;
}

export type DeepPartial<T> = T extends (infer Item)[]
  ? readonly DeepPartial<Item>[]
  : T extends object
    ? {[K in keyof T]?: DeepPartial<T[K]> | null}
    : T;

const scriptedResponseSchema = z.strictObject({
  path: z.string().startsWith('/'),
  /** Number of requests that get this response. Defaults to 1. */
  times: z.number().int().positive().optional(),
  /** Response envelope to send instead of the real response. */
  reply: z.unknown().optional(),
  status: z.number().int().min(200).max(599).optional(),
  /** Raw response body to send instead of the real response. */
  text: z.string().optional(),
  /** Delay before the response. If only a delay is given, the real response follows. */
  delayMs: z.number().nonnegative().optional(),
  /**
   * Closes the connection without a response: `true` before the request is processed, `answer` after it has been
   * processed.
   */
  drop: z.union([z.boolean(), z.literal('answer')]).optional(),
});

export type ScriptedResponse = z.infer<typeof scriptedResponseSchema>;

export const testControlBodySchemas = {
  reset: z.strictObject({scenario: z.string().optional(), state: z.record(z.string(), z.unknown()).optional()}),
  patch: z.record(z.string(), z.unknown()),
  answers: scriptedResponseSchema,
  tokens: z.strictObject({lifetimesSeconds: z.array(z.number().int())}),
};

/** Lets tests inspect and control the backend: its state, request log, responses and token lifetimes. */
export class DevControls {
  /** The current state, which handlers modify in place. `getState` returns a copy. */
  liveState!: DevState;
  readonly accessTokens = new AccessTokenIssuer();
  readonly files = new Map<number, UploadedFile>();
  readonly requestLog: (Omit<ReceivedRequest, 'body'> & {body?: unknown})[] = [];
  private readonly scheduledChanges = new Set<NodeJS.Timeout>();
  private responsesByPath = new Map<string, ScriptedResponse[]>();

  constructor(private readonly features: Record<string, BackendFeature>) {}

  /**
   * Loads a data set and merges `state` into it. Also clears the request log, uploaded files, scripted responses and
   * token lifetimes, and cancels scheduled changes.
   */
  reset({scenario = 'city', state = {}}: {scenario?: string; state?: DeepPartial<DevState>} = {}): void {
    this.cancelScheduledChanges();
    const entries = Object.entries(this.features);
    const variations = entries.filter(([, feature]) => feature.dataSets?.[scenario]);
    if (scenario !== 'city' && !variations.length) throw new Error(`There is no data set "${scenario}"`);
    // Clone the seeds first. Data sets modify records in place, and the next reset may get the same seed objects.
    const fresh = structuredClone(
      Object.assign({}, ...entries.map(([name, feature]) => feature.seed?.(new SeededRandom(name)))),
    );
    variations.forEach(([name, feature]) => feature.dataSets![scenario]!(fresh, new SeededRandom(name + scenario)));
    // Copy the state through JSON. Otherwise, two parts of the state could share a record, and changing one would also
    // change the other.
    this.liveState = JSON.parse(JSON.stringify(this.merge(fresh, state))) as DevState;
    this.requestLog.length = 0;
    this.files.clear();
    this.responsesByPath.clear();
    this.accessTokens.lifetimesSeconds = [];
  }

  getState(): DevState {
    return structuredClone(this.liveState);
  }

  /** Applies a JSON merge patch: null removes a key. */
  patchState(patch: DeepPartial<DevState>): void {
    this.liveState = this.merge(this.liveState, structuredClone(patch));
  }

  /** Lets the features complete the records in the patch, then merges the patch into the state. */
  private merge(state: DevState, patch: DeepPartial<DevState>): DevState {
    const known = state as unknown as Record<string, Record<string, object>>;
    const completed = {...patch} as Record<string, Record<string, object | null> | undefined>;
    for (const {completeRecord = {}} of Object.values(this.features)) {
      for (const [name, complete] of Object.entries(completeRecord as Record<string, RecordCompleter<object>>)) {
        completed[name] &&= mapValues(completed[name], (given, id) => given && complete(id, given, known[name]?.[id]));
      }
    }
    return mergePatch(state, completed) as DevState;
  }

  scheduleChange(seconds: number, change: (state: DevState) => void): void {
    const timer = setTimeout(() => {
      this.scheduledChanges.delete(timer);
      change(this.liveState);
    }, seconds * 1000);
    this.scheduledChanges.add(timer);
  }

  cancelScheduledChanges(): void {
    this.scheduledChanges.forEach(clearTimeout);
    this.scheduledChanges.clear();
  }

  /**
   * Returns the requests received so far, oldest first. If `path` is given, such as "/charger/profile", returns only
   * the requests to that path.
   */
  getRequests(path?: string): ReceivedRequest[] {
    return this.requestLog.filter(
      (entry): entry is ReceivedRequest => entry.body !== undefined && (!path || entry.path === path),
    );
  }

  clearRequests(): void {
    this.requestLog.length = 0;
  }

  /** Scripts the next response for a path. Calling this again for the same path queues another response. */
  scriptResponse(response: ScriptedResponse): void {
    const queue = this.responsesByPath.get(response.path) ?? [];
    this.responsesByPath.set(response.path, [...queue, ...Array<ScriptedResponse>(response.times ?? 1).fill(response)]);
  }

  takeScriptedResponse(path: string): ScriptedResponse | undefined {
    return this.responsesByPath.get(path)?.shift();
  }

  /** Sets the lifetimes of the next access tokens, in the order in which they will be issued. */
  setTokenLifetimes(lifetimesSeconds: number[]): void {
    this.accessTokens.lifetimesSeconds = [...lifetimesSeconds];
  }
}
