import type {Storage} from 'redux-persist';

import type {SecureStorage} from '../../platform/secureStorage.types';
import type {SessionType} from '../../session/SessionType';

const TOKEN_FIELDS = ['refreshToken', 'accessToken'];
/**
 * Secret fields, keyed by login type. The first field is always set after a successful login, so `hasLogin` only checks
 * that one.
 */
const SECRET_FIELDS_BY_LOGIN_TYPE: Record<SessionType, string[]> = {
  credentials: TOKEN_FIELDS,
  token: TOKEN_FIELDS,
  phone: TOKEN_FIELDS,
  basic: ['authToken', 'deviceId'],
};
const LOGIN_TYPES = Object.keys(SECRET_FIELDS_BY_LOGIN_TYPE) as SessionType[];
const CITY_AREA_FIELD = 'cityArea';

type StoredRecord = Record<string, unknown>;

const isRecord = (value: unknown): value is StoredRecord => typeof value === 'object' && value !== null;

const parse = (text: unknown): StoredRecord => {
  const value: unknown = typeof text === 'string' ? JSON.parse(text) : undefined;
  return isRecord(value) ? value : {};
};

/**
 * Returns the key under which a secret is stored. Replaces characters that Android's key store rejects, such as the
 * colon in the record's key.
 *
 * Don't change the resulting keys: installed apps have stored their tokens under them, so an update would log out every
 * worker.
 */
const getSecretStorageKey = (record: string, type: SessionType, secret: string) =>
  `${record.replace(/[^\w.-]/g, '.')}.${type}.${secret}`;

const getAllSecretStorageKeys = (record: string) =>
  LOGIN_TYPES.flatMap(type =>
    SECRET_FIELDS_BY_LOGIN_TYPE[type].map(secret => getSecretStorageKey(record, type, secret)),
  );

const hasLogin = (session: StoredRecord) =>
  LOGIN_TYPES.some(type => (session[type] as StoredRecord | undefined)?.[SECRET_FIELDS_BY_LOGIN_TYPE[type][0]!]);

const serializeRecord = (record: StoredRecord, session: StoredRecord) =>
  JSON.stringify(typeof record.session === 'string' ? {...record, session: JSON.stringify(session)} : record);

const getCityAreasStorageKey = (record: string) => `${record}.${CITY_AREA_FIELD}`;

/**
 * Creates the storage for the record that contains the session and the city areas (see `persistConfig`). Only the
 * session's secrets are encrypted. If the whole record were encrypted, a key store might reject it as too large, and
 * the worker would be logged out.
 *
 * The city areas are stored separately, because Android's plain storage can't read entries larger than about 2 MB.
 */
export function createSessionStorage(
  plain: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>,
  secure: SecureStorage,
): Storage {
  const lastWrittenValues = new Map<string, unknown>();
  /**
   * Keys that couldn't be read. Their values may still be valid, so they are kept until the next login replaces them.
   */
  const unread = new Set<string>();

  async function writeSecret(key: string, value: unknown) {
    if (lastWrittenValues.has(key) && lastWrittenValues.get(key) === value) return;
    if (unread.has(key) && value === undefined) return;
    await (typeof value === 'string' ? secure.setItem(key, value) : secure.removeItem(key));
    lastWrittenValues.set(key, value);
    unread.delete(key);
  }

  /** Stores the secrets from a login, and returns the login without them. */
  async function writeSecrets(key: string, type: SessionType, login: StoredRecord): Promise<StoredRecord> {
    const rest = {...login};
    for (const secret of SECRET_FIELDS_BY_LOGIN_TYPE[type]) {
      await writeSecret(getSecretStorageKey(key, type, secret), login[secret]);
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
    const {[CITY_AREA_FIELD]: areas, ...rest} = record;
    await plain.setItem(key, serializeRecord(rest, session));
    if (typeof areas === 'string' && areas !== lastWrittenValues.get(getCityAreasStorageKey(key))) {
      await plain.setItem(getCityAreasStorageKey(key), areas);
      lastWrittenValues.set(getCityAreasStorageKey(key), areas);
    }
  }

  let lastWrite: Promise<unknown> = Promise.resolve();

  /** Writes run one at a time. Encryption is slow, and an older write must not finish after a newer one. */
  function setItem(key: string, text: string): Promise<void> {
    const next = lastWrite.catch(() => undefined).then(() => write(key, text));
    lastWrite = next;
    return next;
  }

  async function readSecret(key: string) {
    try {
      const value = (await secure.getItem(key)) ?? undefined;
      lastWrittenValues.set(key, value);
      return value;
    } catch {
      unread.add(key);
      return undefined;
    }
  }

  /**
   * Adds the city areas from their separate entry. If there is none, keeps the areas in the record itself, where old
   * app versions stored them.
   */
  async function addStoredAreas(key: string, record: StoredRecord): Promise<StoredRecord> {
    const areas = await plain.getItem(getCityAreasStorageKey(key)).catch(() => null);
    lastWrittenValues.set(getCityAreasStorageKey(key), areas);
    return areas ? {...record, [CITY_AREA_FIELD]: areas} : record;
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
    const record = await addStoredAreas(key, parse(text));
    const session = parse(record.session);
    // Skip login types whose secrets are in the record itself. Old app versions stored them there as plain text, and
    // the next write moves them to the secure storage.
    const types = LOGIN_TYPES.filter(type => {
      const login = session[type];
      return isRecord(login) && !SECRET_FIELDS_BY_LOGIN_TYPE[type].some(secret => secret in login);
    });
    if (types.length === 0) return JSON.stringify(record);
    for (const type of types) {
      const login = session[type] as StoredRecord;
      for (const secret of SECRET_FIELDS_BY_LOGIN_TYPE[type]) {
        const value = await readSecret(getSecretStorageKey(key, type, secret));
        if (value) login[secret] = value;
      }
    }
    return serializeRecord(record, session);
  }

  async function removeItem(key: string) {
    unread.clear();
    for (const secret of getAllSecretStorageKeys(key)) await writeSecret(secret, undefined);
    await plain.removeItem(getCityAreasStorageKey(key));
    await plain.removeItem(key);
  }

  return {getItem, setItem, removeItem};
}
