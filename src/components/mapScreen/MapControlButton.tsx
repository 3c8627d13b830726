import {Colors, type IconName} from '../../uikit';
import {ButtonIcon} from '../buttons/ButtonIcon';

interface MapControlButtonProps {
  iconName: IconName;
  /** Required, because the button has no text. */
  accessibilityLabel: string;
  labelText?: string | number;
  onPress: () => void;
}

export const MapControlButton = (props: MapControlButtonProps) => (
  <ButtonIcon iconTint={Colors.content.primary} iconBackgroundColor={Colors.layer.floor1} {...props} />
);
