import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Icon, Text} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';

interface ButtonLockProps {
  /** True if the vehicle is unlocked, so pressing the button locks it. */
  showLock: boolean;
  onPress: () => void;
  isHighlight?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ButtonLock({showLock, onPress, isHighlight, style}: ButtonLockProps) {
  const color = showLock ? Colors.content.promoSecondary : Colors.content.primary;
  return (
    <TouchableArea
      onPress={onPress}
      isHighlight={isHighlight}
      style={[styles.pill, {backgroundColor: showLock ? Colors.purple100 : Colors.bg.neutralSecondary}, style]}
    >
      <View style={styles.content}>
        <Icon name={showLock ? 'lock' : 'unlock'} size={24} color={color} />
        <Text
          type="BodyCompactMAccent"
          color={color}
          intlId={showLock ? $tk.views.ButtonLock.lock : $tk.views.ButtonLock.unlock}
        />
      </View>
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  pill: {width: '100%', minHeight: 56, borderRadius: 28, justifyContent: 'center'},
  content: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, paddingHorizontal: 16},
});
