import {StyleSheet} from 'react-native';

import {Colors, Icon} from '../../uikit';
import {GestureHandlerTouchable} from '../buttons/GestureHandlerTouchable';
import {TouchableArea} from '../buttons/TouchableArea';

interface ButtonCloseProps {
  onPress: () => void;
  /** Inside a modal the gesture system's touchable gets no presses. */
  inModal?: boolean;
  /** Lies in the flow instead of the container's corner. */
  isAlignedBottom?: boolean;
}

export function ButtonClose({onPress, inModal = false, isAlignedBottom = false}: ButtonCloseProps) {
  const Touchable = inModal ? TouchableArea : GestureHandlerTouchable;
  return (
    <Touchable
      onPress={onPress}
      hitSlop={8}
      style={[styles.circle, !isAlignedBottom && styles.corner]}
      testID={$tid.components.BottomSheet.close}>
      <Icon name="close" size={20} color={Colors.content.primary} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bg.neutralSecondary,
  },
  corner: {position: 'absolute', top: 16, right: 12, zIndex: 1},
});
