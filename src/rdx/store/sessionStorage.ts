import type {Storage} from 'redux-persist';

import type {SecureStorage} from '../../platform/secureStorage.types';

const SECRETS = ['refreshToken', 'accessToken'] as const;
const ACCOUNT = 'credentials';
const AREAS = 'cityArea';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

const parse = (text: unknown): Fields => {
  const value: unknown = typeof text === 'string' ? JSON.parse(text) : undefined;
  return isRecord(value) ? value : {};
};

/** The phone's key store refuses a key with other signs, such as the colon in the record's own. */
const secretKey = (record: string, secret: string) => `${record.replace(/[^\w.-]/g, '.')}.${ACCOUNT}.${secret}`;

const areasKey = (record: string) => `${record}.${AREAS}`;

/**
 * Storage of the root record. Only the session's tokens are encrypted: a key store may refuse the
 * size of the whole record, and the worker would lose the login. The city areas have an entry of their own: a phone's
 * plain storage cannot read an entry above some 2 MB.
 */
export function createSessionStorage(
  plain: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>,
  secure: SecureStorage,
): Storage {
  const written = new Map<string, unknown>();
  /** Secrets that could not be read: what is stored may be good, and only a login or a logout replaces it. */
  const unread = new Set<string>();
  /** The same for the record itself: it names the session that the tokens belong to. */
  let isRecordUnread = false;
  let lastRequestState: unknown;

  async function writeSecret(key: string, value: unknown) {
    if (written.has(key) && written.get(key) === value) return;
    if (unread.has(key) && value === undefined) return;
    await (typeof value === 'string' ? secure.setItem(key, value) : secure.removeItem(key));
    written.set(key, value);
    unread.delete(key);
  }

  async function write(key: string, text: string) {
    const record = parse(text);
    const session = parse(record.session);
    const credentials = {...(isRecord(session[ACCOUNT]) ? session[ACCOUNT] : undefined)};
    const {authRequestState} = credentials;
    const hasLoggedOut = authRequestState === 'unset' && ![undefined, 'unset'].includes(lastRequestState as undefined);
    if (hasLoggedOut) unread.clear();
    if (hasLoggedOut || credentials.refreshToken) isRecordUnread = false;
    lastRequestState = authRequestState;
    for (const secret of SECRETS) {
      await writeSecret(secretKey(key, secret), credentials[secret]);
      delete credentials[secret];
    }
    if (isRecordUnread) return;
    const isSessionStored = typeof record.session === 'string';
    const {[AREAS]: areas, ...rest} = record;
    await plain.setItem(
      key,
      JSON.stringify(isSessionStored ? {...rest, session: JSON.stringify({...session, [ACCOUNT]: credentials})} : rest),
    );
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
      SECRETS.forEach(secret => unread.add(secretKey(key, secret)));
      isRecordUnread = true;
      throw error;
    }
  }

  async function read(key: string) {
    const text: string | null = await plain.getItem(key);
    if (!text) return text;
    const record = await withAreas(key, parse(text));
    const session = parse(record.session);
    const credentials = session[ACCOUNT];
    // A record of an old install still holds its tokens in plain text; the next write moves them.
    if (!isRecord(credentials) || SECRETS.some(secret => secret in credentials)) return JSON.stringify(record);
    const secrets: Fields = {};
    for (const secret of SECRETS) {
      const value = await readSecret(secretKey(key, secret));
      if (value) secrets[secret] = value;
    }
    return JSON.stringify({...record, session: JSON.stringify({...session, [ACCOUNT]: {...credentials, ...secrets}})});
  }

  async function removeItem(key: string) {
    unread.clear();
    isRecordUnread = false;
    for (const secret of SECRETS) await writeSecret(secretKey(key, secret), undefined);
    await plain.removeItem(areasKey(key));
    await plain.removeItem(key);
  }

  return {getItem, setItem, removeItem};
}
