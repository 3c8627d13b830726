import {useSafeAreaInsets} from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';

import {toastConfig} from './toastConfig';

/** The app's one place for toasts. It stands outside the navigation. */
export function ToastHost() {
  const insets = useSafeAreaInsets();
  return <Toast config={toastConfig} topOffset={insets.top + 16} bottomOffset={insets.bottom + 16} />;
}
