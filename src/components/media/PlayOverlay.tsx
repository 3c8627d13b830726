import {StyleSheet} from 'react-native';

import {Colors, Icon, type IconName, useIntlMessage} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';

/** While a video isn't playing, show the frame at this time instead of the first one, which is often black. */
export const POSTER_FRAME_TIME_SECONDS = 1;

interface PlayOverlayProps {
  iconName?: IconName;
  onPress?: () => void;
  onLongPress?: () => void;
}

export function PlayOverlay({iconName = 'play', onPress, onLongPress}: PlayOverlayProps) {
  const label = useIntlMessage(iconName === 'play' ? $tk.iconButtons.play : $tk.iconButtons.playAgain);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={!onPress}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.cover}
    >
      <Icon name={iconName} size={96} color={Colors.white} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.transparent200,
  },
});
