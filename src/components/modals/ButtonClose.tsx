import {StyleSheet, View} from 'react-native';

import {Colors, getHitSlop, Icon} from '../../uikit';
import {GestureHandlerTouchable} from '../buttons/GestureHandlerTouchable';
import {TouchableArea} from '../buttons/TouchableArea';
import {useIconLabel} from '../buttons/useIconLabel';

interface ButtonCloseProps {
  onPress: () => void;
  /** Inside a modal the gesture system's touchable gets no presses. */
  inModal?: boolean;
  /** Lies in the flow instead of the container's corner. */
  isAlignedBottom?: boolean;
  /** Has a ground of its own, since the picture's colours know no theme. */
  isOverImage?: boolean;
}

export function ButtonClose({
  onPress,
  inModal = false,
  isAlignedBottom = false,
  isOverImage = false,
}: ButtonCloseProps) {
  const Touchable = inModal ? TouchableArea : GestureHandlerTouchable;
  return (
    <View style={!isAlignedBottom && styles.corner}>
      <Touchable
        accessibilityLabel={useIconLabel('close')}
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
