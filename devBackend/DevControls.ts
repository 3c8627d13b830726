import {z} from 'zod';

import {AccessTokens} from './accessTokens';
import type {DevState} from './devState';
import type {Feature, UploadedFile} from './feature';
import {mergePatch} from './mergePatch';
import {SeededRandom} from './seededRandom';

export interface ReceivedRequest {
  method: string;
  path: string;
  /** A name that came more than once holds a list. */
  query: Record<string, string | string[]>;
  headers: Record<string, string | string[] | undefined>;
  /** Parsed JSON, the list of parts of a form, or null. */
  body: unknown;
  /** Milliseconds since 1970. */
  at: number;
}

export type DeepPartial<T> = T extends (infer Item)[]
  ? readonly DeepPartial<Item>[]
  : T extends object
    ? {[K in keyof T]?: DeepPartial<T[K]> | null}
    : T;

const scriptedResponse = z.strictObject({
  path: z.string().startsWith('/'),
  /** How many requests get this answer; 1 by default. */
  times: z.number().int().positive().optional(),
  /** An envelope in place of the real answer. */
  reply: z.unknown().optional(),
  status: z.number().int().min(200).max(599).optional(),
  /** A raw answer. */
  text: z.string().optional(),
  /** Alone: a delay before the real answer. */
  delayMs: z.number().nonnegative().optional(),
  /** Cuts the connection: before anything is done, or, as `answer`, after the deed. */
  drop: z.union([z.boolean(), z.literal('answer')]).optional(),
});

export type ScriptedResponse = z.infer<typeof scriptedResponse>;

export const controlBodySchemas = {
  reset: z.strictObject({scenario: z.string().optional(), state: z.record(z.string(), z.unknown()).optional()}),
  patch: z.record(z.string(), z.unknown()),
  answers: scriptedResponse,
  tokens: z.strictObject({lifetimesSeconds: z.array(z.number().int())}),
};

/** What a test may do to the backend, behind its back. */
export class DevControls {
  /** The state itself, which the handlers change. */
  liveState!: DevState;
  readonly accessTokens = new AccessTokens();
  readonly files = new Map<number, UploadedFile>();
  readonly requestLog: (Omit<ReceivedRequest, 'body'> & {body?: unknown})[] = [];
  private readonly scheduledChanges = new Set<NodeJS.Timeout>();
  private responsesByPath = new Map<string, ScriptedResponse[]>();

  constructor(private readonly features: Record<string, Feature>) {}

  /** Loads a data set, merges the state over it and forgets requests, scripted answers and token lifetimes. */
  reset({scenario = 'city', state = {}}: {scenario?: string; state?: DeepPartial<DevState>} = {}): void {
    this.cancelScheduledChanges();
    const entries = Object.entries(this.features);
    const variations = entries.filter(([, feature]) => feature.dataSets?.[scenario]);
    if (scenario !== 'city' && !variations.length) throw new Error(`There is no data set "${scenario}"`);
    // Copied first: a data set changes records that the seeds may share with the next reset.
    const fresh = structuredClone(
      Object.assign({}, ...entries.map(([name, feature]) => feature.seed?.(new SeededRandom(name)))),
    );
    variations.forEach(([name, feature]) => feature.dataSets![scenario]!(fresh, new SeededRandom(name + scenario)));
    // By way of JSON, so that no two places share a record, neither with each other nor with the seeds.
    this.liveState = JSON.parse(JSON.stringify(this.merge(fresh, state))) as DevState;
    this.requestLog.length = 0;
    this.files.clear();
    this.responsesByPath.clear();
    this.accessTokens.lifetimesSeconds = [];
  }

  getState(): DevState {
    return structuredClone(this.liveState);
  }

  /** JSON merge patch: null removes. */
  patchState(patch: DeepPartial<DevState>): void {
    this.liveState = this.merge(this.liveState, structuredClone(patch));
  }

  private merge(state: DevState, patch: DeepPartial<DevState>): DevState {
    const complete = Object.values(this.features).reduce(
      (sofar, feature) => feature.addPatchDefaults?.(sofar, state) ?? sofar,
      patch,
    );
    return mergePatch(state, complete) as DevState;
  }

  scheduleChange(seconds: number, change: (state: DevState) => void): void {
    const timer = setTimeout(() => {
      this.scheduledChanges.delete(timer);
      change(this.liveState);
    }, seconds * 1000);
    this.scheduledChanges.add(timer);
  }

  /** Drops the changes that were still to come. */
  cancelScheduledChanges(): void {
    this.scheduledChanges.forEach(clearTimeout);
    this.scheduledChanges.clear();
  }

  /** The requests received so far, oldest first; of one path when it is given, as "/charger/profile". */
  getRequests(path?: string): ReceivedRequest[] {
    return this.requestLog.filter(
      (entry): entry is ReceivedRequest => entry.body !== undefined && (!path || entry.path === path),
    );
  }

  clearRequests(): void {
    this.requestLog.length = 0;
  }

  /** Scripts the next answer of a path; further calls for the path queue up behind it. */
  scriptResponse(response: ScriptedResponse): void {
    const queue = this.responsesByPath.get(response.path) ?? [];
    this.responsesByPath.set(response.path, [...queue, ...Array<ScriptedResponse>(response.times ?? 1).fill(response)]);
  }

  takeScriptedResponse(path: string): ScriptedResponse | undefined {
    return this.responsesByPath.get(path)?.shift();
  }

  /** Lifetimes of the next access tokens. */
  setTokenLifetimes(lifetimesSeconds: number[]): void {
    this.accessTokens.lifetimesSeconds = [...lifetimesSeconds];
  }
}
