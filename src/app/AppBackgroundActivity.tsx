import {useStoreLocation} from '../rdx/chargers/useStoreLocation';
import {useNetInfo} from '../rdx/netInfo/useNetInfo';
import {useAppBootstrap} from './useAppBootstrap';
import {useScreenKeptAwake} from './useScreenKeptAwake';

/** The app's work without a screen. */
export function AppBackgroundActivity() {
  useStoreLocation();
  useNetInfo();
  useScreenKeptAwake();
  useAppBootstrap();
  return null;
}
