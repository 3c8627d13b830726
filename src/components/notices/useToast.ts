import {useMemo} from 'react';
import {useIntl} from 'react-intl';
import Toast from 'react-native-toast-message';

export interface ToastOptions {
  message?: string;
  messageIntlId?: string;
  position?: 'top' | 'bottom';
  /** How long the toast stays visible, in milliseconds. */
  visibilityTime?: number;
  topOffset?: number;
  onPress?: () => void;
  onHide?: () => void;
}

const hideToast = () => Toast.hide();

export function useToast() {
  const {formatMessage} = useIntl();
  return useMemo(() => {
    const showToast = ({
      message,
      messageIntlId,
      position = 'top',
      visibilityTime = 2500,
      topOffset,
      onPress,
      onHide,
    }: ToastOptions) => {
      hideToast();
      let isShown = true;
      Toast.show({
        type: 'default',
        text1: message || (messageIntlId && formatMessage({id: messageIntlId})) || '',
        position,
        visibilityTime,
        topOffset,
        onPress: () => {
          onPress?.();
          hideToast();
        },
        // Ignore repeated calls. The library calls this function again for the last toast if `Toast.hide` is called
        // while no toast is visible.
        onHide: () => {
          if (isShown) onHide?.();
          isShown = false;
        },
      });
    };
    return {showToast, hideToast};
  }, [formatMessage]);
}
