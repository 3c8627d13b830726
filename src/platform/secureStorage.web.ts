import type {SecureStorage} from './secureStorage.types';

const SECRETS_STORE_NAME = 'secrets';
const ENCRYPTION_KEY_ID = 'key';

const waitForDatabaseRequest = <Result>(request: IDBRequest<Result>): Promise<Result> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

let database: Promise<IDBDatabase> | undefined;

function openDatabase(): Promise<IDBDatabase> {
  const request = indexedDB.open('secureStorage', 1);
  request.onupgradeneeded = () => request.result.createObjectStore(SECRETS_STORE_NAME);
  return waitForDatabaseRequest(request);
}

async function openSecretsStore(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  database ??= openDatabase();
  return (await database).transaction(SECRETS_STORE_NAME, mode).objectStore(SECRETS_STORE_NAME);
}

let key: Promise<CryptoKey> | undefined;

async function loadOrCreateEncryptionKey(): Promise<CryptoKey> {
  const stored = await waitForDatabaseRequest((await openSecretsStore('readonly')).get(ENCRYPTION_KEY_ID));
  if (stored) return stored;
  const created = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
  await waitForDatabaseRequest((await openSecretsStore('readwrite')).put(created, ENCRYPTION_KEY_ID));
  return created;
}

const getEncryptionKey = () => (key ??= loadOrCreateEncryptionKey());

export const secureStorage: SecureStorage = {
  async getItem(name) {
    const cryptoKey = await getEncryptionKey();
    const record = await waitForDatabaseRequest((await openSecretsStore('readonly')).get(`item:${name}`));
    if (!record) return null;
    const text = await crypto.subtle.decrypt({name: 'AES-GCM', iv: record.iv}, cryptoKey, record.data);
    return new TextDecoder().decode(text);
  },
  async setItem(name, value) {
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      {name: 'AES-GCM', iv},
      await getEncryptionKey(),
      new TextEncoder().encode(value),
    );
    await waitForDatabaseRequest((await openSecretsStore('readwrite')).put({iv, data}, `item:${name}`));
  },
  async removeItem(name) {
    await waitForDatabaseRequest((await openSecretsStore('readwrite')).delete(`item:${name}`));
  },
};
