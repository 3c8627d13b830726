import {useSafeAreaInsets} from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import {toastConfig} from './toastConfig';

/**
 * Renders the toasts of the whole app. Must be outside of the navigation, so that toasts appear on top of every screen.
 */
export function ToastHost() {
  const insets = useSafeAreaInsets();
  return <Toast config={toastConfig} topOffset={insets.top + 16} bottomOffset={insets.bottom + 16} />;
}
