import type {Storage} from 'redux-persist';

import type {SecureStorage} from '../../platform/secureStorage.types';
import type {SessionType} from '../../session/SessionType';

const TOKENS = ['refreshToken', 'accessToken'];
/** The secrets in the record of each login type. A login has the first one as soon as it has succeeded. */
const SECRETS: Record<SessionType, string[]> = {
  credentials: TOKENS,
  token: TOKENS,
  phone: TOKENS,
  basic: ['authToken', 'deviceId'],
};
const LOGIN_TYPES = Object.keys(SECRETS) as SessionType[];
const AREAS = 'cityArea';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const parse = (text: unknown): Fields => {
  const value: unknown = typeof text === 'string' ? JSON.parse(text) : undefined;
  return isRecord(value) ? value : {};
};

/**
 * The phone's key store refuses a key with other signs, such as the colon in the record's own. Installed apps hold their
 * tokens under these names: another name logs every worker out.
 */
const secretKey = (record: string, type: SessionType, secret: string) =>
  `${record.replace(/[^\w.-]/g, '.')}.${type}.${secret}`;

const allSecretKeys = (record: string) =>
  LOGIN_TYPES.flatMap(type => SECRETS[type].map(secret => secretKey(record, type, secret)));

const hasLogin = (session: Fields) =>
  LOGIN_TYPES.some(type => (session[type] as Fields | undefined)?.[SECRETS[type][0]!]);

const withSession = (record: Fields, session: Fields) =>
  JSON.stringify(typeof record.session === 'string' ? {...record, session: JSON.stringify(session)} : record);

const areasKey = (record: string) => `${record}.${AREAS}`;

/**
 * Storage of the root record. Only the session's secrets are encrypted: a key store may refuse the
 * size of the whole record, and the worker would lose the login. The city areas have an entry of their own: a phone's
 * plain storage cannot read an entry above some 2 MB.
 */
export function createSessionStorage(
  plain: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>,
  secure: SecureStorage,
): Storage {
  const written = new Map<string, unknown>();
  /** What could not be read may be good: it stays until a login gives something to store in its place. */
  const unread = new Set<string>();

  async function writeSecret(key: string, value: unknown) {
    if (written.has(key) && written.get(key) === value) return;
    if (unread.has(key) && value === undefined) return;
    await (typeof value === 'string' ? secure.setItem(key, value) : secure.removeItem(key));
    written.set(key, value);
    unread.delete(key);
  }

  /** Gives the login's record without its secrets. */
  async function writeSecrets(key: string, type: SessionType, login: Fields): Promise<Fields> {
    const rest = {...login};
    for (const secret of SECRETS[type]) {
      await writeSecret(secretKey(key, type, secret), login[secret]);
      delete rest[secret];
    }
    return rest;
  }

  async function write(key: string, text: string) {
    const record = parse(text);
    const session = parse(record.session);
    if (unread.has(key) && !hasLogin(session)) return;
    unread.delete(key);
    for (const type of LOGIN_TYPES) {
      const login = session[type];
      if (isRecord(login)) session[type] = await writeSecrets(key, type, login);
    }
    const {[AREAS]: areas, ...rest} = record;
    await plain.setItem(key, withSession(rest, session));
    if (typeof areas === 'string' && areas !== written.get(areasKey(key))) {
      await plain.setItem(areasKey(key), areas);
      written.set(areasKey(key), areas);
    }
  }

  let lastWrite: Promise<unknown> = Promise.resolve();

  /** One write after another: encryption takes its time, and an older one must not end last. */
  function setItem(key: string, text: string): Promise<void> {
    const next = lastWrite.catch(() => undefined).then(() => write(key, text));
    lastWrite = next;
    return next;
  }

  async function readSecret(key: string) {
    try {
      const value = (await secure.getItem(key)) ?? undefined;
      written.set(key, value);
      return value;
    } catch {
      unread.add(key);
      return undefined;
    }
  }

  /** Old installs have the areas in the record itself. */
  async function withAreas(key: string, record: Fields): Promise<Fields> {
    const areas = await plain.getItem(areasKey(key)).catch(() => null);
    written.set(areasKey(key), areas);
    return areas ? {...record, [AREAS]: areas} : record;
  }

  async function getItem(key: string) {
    try {
      return await read(key);
    } catch (error) {
      unread.add(key);
      throw error;
    }
  }

  async function read(key: string) {
    const text: string | null = await plain.getItem(key);
    if (!text) return text;
    const record = await withAreas(key, parse(text));
    const session = parse(record.session);
    // A record of an old install still holds its tokens in plain text; the next write moves them.
    const types = LOGIN_TYPES.filter(type => {
      const login = session[type];
      return isRecord(login) && !SECRETS[type].some(secret => secret in login);
    });
    if (types.length === 0) return JSON.stringify(record);
    for (const type of types) {
      const login = session[type] as Fields;
      for (const secret of SECRETS[type]) {
        const value = await readSecret(secretKey(key, type, secret));
        if (value) login[secret] = value;
      }
    }
    return withSession(record, session);
  }

  async function removeItem(key: string) {
    unread.clear();
    for (const secret of allSecretKeys(key)) await writeSecret(secret, undefined);
    await plain.removeItem(areasKey(key));
    await plain.removeItem(key);
  }

  return {getItem, setItem, removeItem};
}
