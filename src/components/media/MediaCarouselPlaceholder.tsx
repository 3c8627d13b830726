import {StyleSheet} from 'react-native';

import {Colors, Icon, useIntlMessage} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';

interface MediaCarouselPlaceholderProps {
  width: number;
  onPress?: () => void;
}

export function MediaCarouselPlaceholder({width, onPress}: MediaCarouselPlaceholderProps) {
  const label = useIntlMessage($tk.iconButtons.openPhoto);
  return (
    <TouchableArea
      isEnabled={!!onPress}
      accessibilityRole={onPress ? 'button' : 'none'}
      accessibilityLabel={label}
      onPress={() => onPress?.()}
      style={[styles.placeholder, width > 0 && {width}]}
    >
      <Icon name="camera-filled" size={width / 2} color={Colors.neutral600} />
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  placeholder: {height: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.neutral300},
});
