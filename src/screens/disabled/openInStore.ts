import {Linking} from 'react-native';

import {clientEnv} from '../../app/config/clientEnv';
import {crashReporter} from '../../utils/crashReporter';

export interface AppStoreParams {
  appName: string;
  appStoreId: number;
  appStoreLocale: string;
  playStoreId: string;
}

/** Opens the app's page in the store. Errors are ignored, because the worker can press the button again. */
export async function openInStore({playStoreId}: AppStoreParams): Promise<void> {
  const page = `${clientEnv.STORE_URL}/store/apps/details?id=${encodeURIComponent(playStoreId)}`;
  Linking.openURL(page).catch(() => {});
}

/** Opens a URL, or the app's page in the store if no installed app can open the URL. */
export async function maybeOpenURL(url: string, params: AppStoreParams): Promise<void> {
  Linking.openURL(url).catch((error: Error & {code?: string}) => {
    if (error.code === 'EUNSPECIFIED') void openInStore(params);
    else crashReporter.captureException(new Error(`Could not open ${params.appName}. ${error.message}`));
  });
}
