import {Linking} from 'react-native';

import {clientEnv} from '../../app/config/clientEnv';

export interface StoreParams {
  appName: string;
  appStoreId: number;
  appStoreLocale: string;
  playStoreId: string;
}

/** Opens the app's page in the store. When the phone cannot, the caller's button stays for another try. */
export async function openInStore({playStoreId}: StoreParams): Promise<void> {
  const page = `${clientEnv.STORE_URL}/store/apps/details?id=${encodeURIComponent(playStoreId)}`;
  Linking.openURL(page).catch(() => {});
}
