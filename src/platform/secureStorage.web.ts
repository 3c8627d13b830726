import type {SecureStorage} from './secureStorage.types';

const STORE = 'secrets';
const KEY_ID = 'key';

const settled = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open('secureStorage', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(STORE);
  return settled(request);
}

async function records(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase();
  return (await database).transaction(STORE, mode).objectStore(STORE);
}

let key: Promise<CryptoKey> | undefined;

async function loadKey(): Promise<CryptoKey> {
  const stored = await settled((await records('readonly')).get(KEY_ID));
  if (stored) return stored;
  const created = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
  await settled((await records('readwrite')).put(created, KEY_ID));
  return created;
}

const getKey = () => (key ??= loadKey());

export const secureStorage: SecureStorage = {
  async getItem(name) {
    const cryptoKey = await getKey();
    const record = await settled((await records('readonly')).get(`item:${name}`));
    if (!record) return null;
    const text = await crypto.subtle.decrypt({name: 'AES-GCM', iv: record.iv}, cryptoKey, record.data);
    return new TextDecoder().decode(text);
  },
  async setItem(name, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt({name: 'AES-GCM', iv}, await getKey(), new TextEncoder().encode(value));
    await settled((await records('readwrite')).put({iv, data}, `item:${name}`));
  },
  async removeItem(name) {
    await settled((await records('readwrite')).delete(`item:${name}`));
  },
};
