import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {LoadingOverlay} from '../modals/LoadingOverlay';
import {APP_BAR_HEIGHT} from '../screen/AppBarTransparent';

/** Covers a scanner while a code is looked up. Leaves the app bar uncovered, so that the worker can go back. */
export function ScannerLoadingOverlay() {
  const {top} = useSafeAreaInsets();
  return <LoadingOverlay style={{top: top + APP_BAR_HEIGHT}} />;
}
