import {type InitialState, type NavigationState} from '@react-navigation/native';
import {useCallback, useEffect, useRef, useState} from 'react';
import {Linking} from 'react-native';

import {trackPageView} from '../../utils/analytics/trackPageView';
import {getStorageItem, setStorageItem} from '../../utils/asyncStorage/asyncStorage';
import {AsyncStorageKeys} from '../../utils/asyncStorage/AsyncStorageKeys';
import {debugError} from '../../utils/debugLog';
import {navigationRef} from './navigationRef';
import {getFocusedRouteNames} from './navigationService';

/** A reset token must not lie in plain storage. */
const omitSecretParams = (_key: string, value: unknown) =>
  (value as {name?: string} | null)?.name === 'ResetPasswordScreen' ? {...(value as object), params: undefined} : value;

async function readStoredNavigationState(): Promise<InitialState | undefined> {
  try {
    // A link decides where the app begins.
    if (await Linking.getInitialURL()) return undefined;
    const text = await getStorageItem(AsyncStorageKeys.NAVIGATION_STATE);
    return text ? JSON.parse(text) : undefined;
  } catch (error) {
    debugError(error);
    return undefined;
  }
}

/** Records a page view whenever another screen shows; with `persist` the app also begins where it was left. */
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

  const onStateChange = useCallback(
    (state: NavigationState | undefined) => {
      if (!navigationRef.isReady() || !state) return;
      if (persist) void setStorageItem(AsyncStorageKeys.NAVIGATION_STATE, JSON.stringify(state, omitSecretParams));
      const name = getFocusedRouteNames(state).at(-1) ?? '';
      if (!name || name === lastScreenName.current) return;
      lastScreenName.current = name;
      void trackPageView(name);
    },
    [persist],
  );

  return {onStateChange, initialState, isReady};
}
