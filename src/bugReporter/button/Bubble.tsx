import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import {ICON_SIZE} from './bubbleSize';
import {Draggable} from './Draggable';
import {useBubblePosition} from './useBubblePosition';

interface BubbleProps {
  onPress?: () => void;
  children?: ReactNode;
}

/** Floating round button that the worker can drag. Its position is kept across restarts. */
export function Bubble({onPress, children}: BubbleProps) {
  const {bubblePosition, saveBubblePosition} = useBubblePosition();
  return (
    <Draggable
      {...bubblePosition}
      id="bug-button-container"
      accessibilityLabel="Report a bug"
      onPress={onPress}
      onPanGestureEventEnd={saveBubblePosition}
      style={styles.bubble}
    >
      {children}
    </Draggable>
  );
}

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
    zIndex: 9999,
    // On Android, views with a higher elevation are drawn on top. Without this, raised panels would cover the button.
    elevation: 100,
  },
});
