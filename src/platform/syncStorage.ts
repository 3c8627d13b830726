import {File, Paths} from 'expo-file-system';

import type {SyncStorage} from './syncStorage.types';

const getFile = (key: string) => new File(Paths.document, key);

export const syncStorage: SyncStorage = {
  get(key) {
    const file = getFile(key);
    return file.exists ? file.textSync() : undefined;
  },
  set: (key, value) => getFile(key).write(value),
};
