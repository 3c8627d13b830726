import {type InitialState, type NavigationState} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {Linking} from 'react-native';

import {trackPageView} from '../../utils/analytics/trackPageView';
import {getStorageItem, setStorageItem} from '../../utils/asyncStorage/asyncStorage';
import {AsyncStorageKeys} from '../../utils/asyncStorage/AsyncStorageKeys';
import {debugError} from '../../utils/debugLog';
import {navigationRef} from './navigationRef';
import {getFocusedRouteNames} from './navigationService';

/** Omits the password reset token from the stored navigation state, because the storage isn't encrypted. */
const omitSecretParams = (_key: string, value: unknown) =>
  (value as {name?: string} | null)?.name === 'ResetPasswordScreen' ? {...(value as object), params: undefined} : value;

async function readStoredNavigationState(): Promise<InitialState | undefined> {
  try {
    // If a link started the app, open that link instead of the stored screens.
    if (await Linking.getInitialURL()) return undefined;
    const text = await getStorageItem(AsyncStorageKeys.NAVIGATION_STATE);
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    debugError(error);
    return undefined;
  }
}

/**
 * Tracks a page view each time another screen is shown. With `persist`, the app also stores which screens are open and
 * reopens them at the next start.
 */
export function useTrackNavigationState({persist}: {persist: boolean}) {
  const [isReady, setIsReady] = useState(!persist);
  const [initialState, setInitialState] = useState<InitialState>();
  const lastScreenName = useRef('');

  useEffect(() => {
    if (!persist) return;
    void readStoredNavigationState().then(state => {
      setInitialState(state);
      setIsReady(true);
    });
  }, [persist]);

  const onStateChange = (state: NavigationState | undefined) => {
    if (!navigationRef.isReady() || !state) return;
    if (persist) void setStorageItem(AsyncStorageKeys.NAVIGATION_STATE, JSON.stringify(state, omitSecretParams));
    const name = getFocusedRouteNames(state).at(-1) ?? '';
    if (!name || name === lastScreenName.current) return;
    lastScreenName.current = name;
    void trackPageView(name);
  };

  return {onStateChange, initialState, isReady};
}
