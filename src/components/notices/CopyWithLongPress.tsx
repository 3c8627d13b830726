import {setStringAsync} from 'expo-clipboard';
import {type ReactNode} from 'react';
import {useIntl} from 'react-intl';
import {type StyleProp, type ViewStyle} from 'react-native';

import {TouchableArea} from '../buttons/TouchableArea';
import {useSnackBarContext} from './useSnackBarContext';

interface CopyWithLongPressProps {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  value?: string;
  valueIntlId?: string;
  snackBarMessage?: string;
  snackBarMessageIntlId?: string;
}

export function CopyWithLongPress({
  children,
  style,
  value,
  valueIntlId,
  snackBarMessage,
  snackBarMessageIntlId,
}: CopyWithLongPressProps) {
  const {formatMessage} = useIntl();
  const {showSnackBar} = useSnackBarContext();
  const copy = async () => {
    await setStringAsync(value || (valueIntlId ? formatMessage({id: valueIntlId}) : ''));
    if (snackBarMessage || snackBarMessageIntlId) {
      showSnackBar({message: snackBarMessage, messageIntlId: snackBarMessageIntlId});
    }
  };
  return (
    <TouchableArea onLongPress={copy} style={style}>
      {children}
    </TouchableArea>
  );
}
