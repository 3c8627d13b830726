import {createMMKV} from 'react-native-mmkv';

import type {SyncStorage} from './syncStorage.types';

const storage = createMMKV();

export const syncStorage: SyncStorage = {
  get: key => storage.getString(key),
  set: (key, value) => storage.set(key, value),
};
