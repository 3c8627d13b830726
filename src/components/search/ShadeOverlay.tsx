import {type ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';

import {Colors} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';
import {useVisibilityAnimation} from '../../utils/hooks/useVisibilityAnimation';

interface ShadeOverlayProps {
  children?: ReactNode;
  isVisible: boolean;
  onPress: () => void;
  backgroundOpacity?: number;
  animationDuration?: number;
}

/** While visible, dims its children and intercepts all touches on them. */
export function ShadeOverlay({
  children,
  isVisible,
  onPress,
  backgroundOpacity = 0.72,
  animationDuration = 250,
}: ShadeOverlayProps) {
  const {isMounted, progress} = useVisibilityAnimation(isVisible, {duration: animationDuration});
  return (
    <>
      {children}
      {isMounted && (
        <Pressable accessible={false} onPress={onPress} style={styles.cover}>
          <Animated.View style={[styles.shade, {opacity: Animated.multiply(progress, backgroundOpacity)}]} />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, zIndex: 100, elevation: 3},
  shade: {flex: 1, backgroundColor: Colors.bg.neutralPrimary},
});
