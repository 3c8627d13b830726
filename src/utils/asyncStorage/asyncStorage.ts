import AsyncStorage from '@react-native-async-storage/async-storage';

import {debugError} from '../debugLog';

export const asyncStorage = AsyncStorage;

export async function getStorageItem(key: string): Promise<string | null> {
  try {
    return await asyncStorage.getItem(key);
  } catch (error) {
    debugError(error);
    return null;
  }
}

export async function setStorageItem(key: string, value = ''): Promise<void> {
  try {
    await asyncStorage.setItem(key, value);
  } catch (error) {
    debugError(error);
  }
}
