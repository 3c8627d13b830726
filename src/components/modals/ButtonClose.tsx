import {StyleSheet, View} from 'react-native';

import {Colors, getHitSlop, Icon} from '../../uikit';
import {GestureHandlerTouchable} from '../buttons/GestureHandlerTouchable';
import {TouchableArea} from '../buttons/TouchableArea';
import {useIconLabel} from '../buttons/useIconLabel';

interface ButtonCloseProps {
  onPress: () => void;
  /** Set this inside modals, because buttons from the gesture handler library don't receive presses there. */
  inModal?: boolean;
  /** Places the button in the normal layout instead of the container's top right corner. */
  isAlignedBottom?: boolean;
  /** Adds an opaque background, so that the button stands out against an image of any color. */
  isOverImage?: boolean;
}

export function ButtonClose({
  onPress,
  inModal = false,
  isAlignedBottom = false,
  isOverImage = false,
}: ButtonCloseProps) {
  const label = useIconLabel('close');
  const Touchable = inModal ? TouchableArea : GestureHandlerTouchable;
  return (
    <View style={!isAlignedBottom && styles.corner}>
      <Touchable
        accessibilityLabel={label}
        onPress={onPress}
        hitSlop={getHitSlop(8)}
        style={[styles.circle, isOverImage && styles.opaque]}
        testID={$tid.components.BottomSheet.close}
      >
        <Icon name="close" size={20} color={Colors.content.primary} />
      </Touchable>
    </View>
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
  opaque: {backgroundColor: Colors.layer.floor1},
  corner: {position: 'absolute', top: 16, right: 12, zIndex: 1},
});
