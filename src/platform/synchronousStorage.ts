import {createMMKV} from 'react-native-mmkv';

import type {CreateSynchronousStorage} from './synchronousStorage.types';

export const createSynchronousStorage: CreateSynchronousStorage = id => {
  const storage = createMMKV(id ? {id} : undefined);
  return {get: key => storage.getString(key), set: (key, value) => storage.set(key, value)};
};

export const synchronousStorage = createSynchronousStorage();
