import {useKeepAwake} from 'expo-keep-awake';

import {useStoreLocation} from '../rdx/chargers/useStoreLocation';
import {useNetInfo} from '../rdx/netInfo/useNetInfo';
import {useAppBootstrap} from './useAppBootstrap';

/** The app's work without a screen. */
export function AppBackgroundActivity() {
  useStoreLocation();
  useNetInfo();
  useKeepAwake();
  useAppBootstrap();
  return null;
}
