import {Colors, useIntlMessage} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {RoundIcon} from '../RoundIcon';
import {KeyboardTypeBarcodeIcon} from './KeyboardTypeBarcodeIcon';
import {KeyboardTypeQrCodeIcon} from './KeyboardTypeQrCodeIcon';

interface ButtonIconKeyboardTypeProps {
  isUUIDKeyboard: boolean;
  onPress: () => void;
  testID?: string;
}

/** Switches the text field between vehicle codes and frame numbers. The icon shows the type that is not in use. */
export function ButtonIconKeyboardType({isUUIDKeyboard, onPress, testID}: ButtonIconKeyboardTypeProps) {
  const label = useIntlMessage(isUUIDKeyboard ? $tk.iconButtons.typeFrameNumber : $tk.iconButtons.typeVehicleCode);
  return (
    <TouchableArea accessibilityLabel={label} onPress={onPress} testID={testID}>
      <RoundIcon
        icon={isUUIDKeyboard ? <KeyboardTypeBarcodeIcon /> : <KeyboardTypeQrCodeIcon />}
        iconBackgroundColor={Colors.white300}
      />
    </TouchableArea>
  );
}
