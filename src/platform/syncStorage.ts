import {createMMKV} from 'react-native-mmkv';

import type {CreateSyncStorage} from './syncStorage.types';

export const createSyncStorage: CreateSyncStorage = id => {
  const storage = createMMKV(id ? {id} : undefined);
  return {get: key => storage.getString(key), set: (key, value) => storage.set(key, value)};
};

export const syncStorage = createSyncStorage();
