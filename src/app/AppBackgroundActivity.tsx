import {useStoreLocation} from '../rdx/chargers/useStoreLocation';
import {useNetInfo} from '../rdx/netInfo/useNetInfo';
import {useAppBootstrap} from './useAppBootstrap';
import {useKeepScreenAwake} from './useKeepScreenAwake';

/** Runs the hooks that work in the background for the whole app. Renders nothing. */
export function AppBackgroundActivity() {
  useStoreLocation();
  useNetInfo();
  useKeepScreenAwake();
  useAppBootstrap();
  return null;
}
