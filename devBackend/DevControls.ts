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

const scriptedAnswer = z.strictObject({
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

export type ScriptedAnswer = z.infer<typeof scriptedAnswer>;

export const controlBodies = {
  reset: z.strictObject({scenario: z.string().optional(), state: z.record(z.string(), z.unknown()).optional()}),
  patch: z.record(z.string(), z.unknown()),
  answers: scriptedAnswer,
  tokens: z.strictObject({lifetimesSeconds: z.array(z.number().int())}),
};

/** What a test may do to the backend, behind its back. */
export class DevControls {
  /** The state itself, which the handlers change. */
  live!: DevState;
  readonly accessTokens = new AccessTokens();
  readonly files = new Map<number, UploadedFile>();
  readonly log: (Omit<ReceivedRequest, 'body'> & {body?: unknown})[] = [];
  private readonly changes = new Set<NodeJS.Timeout>();
  private answersByPath = new Map<string, ScriptedAnswer[]>();

  constructor(private readonly features: Record<string, Feature>) {}

  /** Loads a data set, merges the state over it and forgets requests, scripted answers and token lifetimes. */
  reset({scenario = 'city', state = {}}: {scenario?: string; state?: DeepPartial<DevState>} = {}): void {
    this.forgetChanges();
    const entries = Object.entries(this.features);
    const variations = entries.filter(([, feature]) => feature.dataSets?.[scenario]);
    if (scenario !== 'city' && !variations.length) throw new Error(`There is no data set "${scenario}"`);
    // Copied first: a data set changes records that the seeds may share with the next reset.
    const fresh = structuredClone(
      Object.assign({}, ...entries.map(([name, feature]) => feature.seed?.(new SeededRandom(name)))),
    );
    variations.forEach(([name, feature]) => feature.dataSets![scenario]!(fresh, new SeededRandom(name + scenario)));
    // By way of JSON, so that no two places share a record, neither with each other nor with the seeds.
    this.live = JSON.parse(JSON.stringify(this.merge(fresh, state))) as DevState;
    this.log.length = 0;
    this.files.clear();
    this.answersByPath.clear();
    this.accessTokens.lifetimesSeconds = [];
  }

  state(): DevState {
    return structuredClone(this.live);
  }

  /** JSON merge patch: null removes. */
  patch(patch: DeepPartial<DevState>): void {
    this.live = this.merge(this.live, structuredClone(patch));
  }

  private merge(state: DevState, patch: DeepPartial<DevState>): DevState {
    const complete = Object.values(this.features).reduce(
      (sofar, feature) => feature.completePatch?.(sofar, state) ?? sofar,
      patch,
    );
    return mergePatch(state, complete) as DevState;
  }

  later(seconds: number, change: (state: DevState) => void): void {
    const timer = setTimeout(() => {
      this.changes.delete(timer);
      change(this.live);
    }, seconds * 1000);
    this.changes.add(timer);
  }

  /** Drops the changes that were still to come. */
  forgetChanges(): void {
    this.changes.forEach(clearTimeout);
    this.changes.clear();
  }

  /** The requests received so far, oldest first; of one path when it is given, as "/charger/profile". */
  requests(path?: string): ReceivedRequest[] {
    return this.log.filter(
      (entry): entry is ReceivedRequest => entry.body !== undefined && (!path || entry.path === path),
    );
  }

  clearRequests(): void {
    this.log.length = 0;
  }

  /** Scripts the next answer of a path; further calls for the path queue up behind it. */
  answers(answer: ScriptedAnswer): void {
    const queue = this.answersByPath.get(answer.path) ?? [];
    this.answersByPath.set(answer.path, [...queue, ...Array<ScriptedAnswer>(answer.times ?? 1).fill(answer)]);
  }

  nextAnswer(path: string): ScriptedAnswer | undefined {
    return this.answersByPath.get(path)?.shift();
  }

  /** Lifetimes of the next access tokens. */
  tokens(lifetimesSeconds: number[]): void {
    this.accessTokens.lifetimesSeconds = [...lifetimesSeconds];
  }
}
