import {Colors, type IconName, useIntlMessage} from '../../uikit';
import {ButtonIcon} from '../buttons/ButtonIcon';

interface MapControlButtonProps {
  iconName: IconName;
  /** The icon stands alone. */
  labelIntlId: string;
  labelText?: string | number;
  onPress: () => void;
}

export const MapControlButton = ({labelIntlId, ...rest}: MapControlButtonProps) => (
  <ButtonIcon
    iconTint={Colors.content.primary}
    iconBackgroundColor={Colors.layer.floor1}
    accessibilityLabel={useIntlMessage(labelIntlId)}
    {...rest}
  />
);
