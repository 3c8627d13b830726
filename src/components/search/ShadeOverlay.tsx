import {type ReactNode, useEffect, useState} from 'react';
import {Animated, Pressable, StyleSheet} from 'react-native';

import {Colors} from '../../uikit';

interface ShadeOverlayProps {
  children?: ReactNode;
  isVisible: boolean;
  onPress: () => void;
  backgroundOpacity?: number;
  animationDuration?: number;
}

/** Darkens its children and takes every touch in their place. */
export function ShadeOverlay({
  children,
  isVisible,
  onPress,
  backgroundOpacity = 0.72,
  animationDuration = 250,
}: ShadeOverlayProps) {
  const [fade] = useState(() => new Animated.Value(0));
  const [isDrawn, setIsDrawn] = useState(isVisible);
  if (isVisible && !isDrawn) setIsDrawn(true);
  useEffect(() => {
    if (!isDrawn) return;
    Animated.timing(fade, {
      toValue: isVisible ? 1 : 0,
      duration: animationDuration,
      useNativeDriver: false,
    }).start(({finished}) => {
      if (finished && !isVisible) setIsDrawn(false);
    });
  }, [isVisible, isDrawn, fade, animationDuration]);
  return (
    <>
      {children}
      {isDrawn && (
        <Pressable accessible={false} onPress={onPress} style={styles.cover}>
          <Animated.View style={[styles.shade, {opacity: Animated.multiply(fade, backgroundOpacity)}]} />
        </Pressable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cover: {...StyleSheet.absoluteFill, zIndex: 100, elevation: 3},
  shade: {flex: 1, backgroundColor: Colors.bg.neutralPrimary},
});
