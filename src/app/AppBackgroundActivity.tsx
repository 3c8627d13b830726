import {useStoreLocation} from '../rdx/chargers/useStoreLocation';
import {useNetInfo} from '../rdx/netInfo/useNetInfo';
import {useAppBootstrap} from './useAppBootstrap';
import {useKeepScreenAwake} from './useKeepScreenAwake';

/** The app's work without a screen. */
export function AppBackgroundActivity() {
  useStoreLocation();
  useNetInfo();
  useKeepScreenAwake();
  useAppBootstrap();
  return null;
}
