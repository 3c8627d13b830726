import {Linking} from 'react-native';

import {clientEnv} from '../../app/config/clientEnv';
import {crashReporter} from '../../utils/crashReporter';

export interface AppStoreParams {
  appName: string;
  appStoreId: number;
  appStoreLocale: string;
  playStoreId: string;
}

/** Opens the app's page in the store. When the phone cannot, the caller's button stays for another try. */
export async function openInStore({playStoreId}: AppStoreParams): Promise<void> {
  const page = `${clientEnv.STORE_URL}/store/apps/details?id=${encodeURIComponent(playStoreId)}`;
  Linking.openURL(page).catch(() => {});
}

/** Opens an address, or the store page when the phone has nothing to open it with. */
export async function maybeOpenURL(url: string, params: AppStoreParams): Promise<void> {
  Linking.openURL(url).catch((error: Error & {code?: string}) => {
    if (error.code === 'EUNSPECIFIED') void openInStore(params);
    else crashReporter.captureException(new Error(`Could not open ${params.appName}. ${error.message}`));
  });
}
