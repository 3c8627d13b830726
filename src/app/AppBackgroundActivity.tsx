import {useKeepAwake} from 'expo-keep-awake';

import {useAppBootstrap} from './useAppBootstrap';

/** The app's work without a screen. */
export function AppBackgroundActivity() {
  useKeepAwake();
  useAppBootstrap();
  return null;
}
