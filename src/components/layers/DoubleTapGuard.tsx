import {type ReactNode, useEffect, useState, useSyncExternalStore} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';

import {isRTL} from '../../platform/isRTL';
import {topLayerChanges} from './topLayerChanges';

/** The taps of a double tap lie no further apart. */
const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_RADIUS = 48;

let lastPress: {x: number; y: number} | undefined;
let touchStart = {pageX: 0, pageY: 0};
let topLayerCountAtPressStart = 0;

function recordPressStart(): void {
  topLayerCountAtPressStart = topLayerChanges.getCount();
}

// Of its end: a press that goes on while something comes to the front is not for the guard to take.
function recordPressEnd({pageX, pageY}: {pageX: number; pageY: number}): void {
  lastPress = {x: pageX, y: pageY};
  if (topLayerCountAtPressStart === topLayerChanges.getCount()) return;
  // Some buttons act before the end of their press arrives here: the guard still lies where the one before was.
  topLayerChanges.add();
  recordPressStart();
}
const getChangedTouch = ({nativeEvent}: GestureResponderEvent) => nativeEvent.changedTouches[0];

/** Lies for a moment where the last press was, and takes the next one there. */
function DoubleTapBlocker() {
  const [press] = useState(() => lastPress);
  const [isDue, setIsDue] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // A slow phone draws the new screen late, and takes the taps from before only then.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setIsDue(true), DOUBLE_TAP_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  if (!press || (isDue && !isPressed)) return null;
  const side = press.x - DOUBLE_TAP_RADIUS;
  return (
    <View
      // "Left" means right in a mirrored layout, but not to a finger.
      style={[styles.guard, isRTL() ? {right: side} : {left: side}, {top: press.y - DOUBLE_TAP_RADIUS}]}
      onTouchStart={() => setIsPressed(true)}
      onTouchEnd={event => {
        // A browser would go on to click, and to take the focus out of a text field.
        event.preventDefault();
        setIsPressed(false);
      }}
      onTouchCancel={() => setIsPressed(false)}
    />
  );
}

/**
 * Keeps the second tap of a double tap from what has just come to the front, be it a screen, a dialog, or what one
 * of them had covered. A press anywhere else works at once.
 */
export function DoubleTapGuard({children}: {children: ReactNode}) {
  const change = useSyncExternalStore(topLayerChanges.watch, topLayerChanges.getCount);
  return (
    <View
      style={styles.root}
      onTouchStart={event => {
        touchStart = getChangedTouch(event);
        recordPressStart();
      }}
      onTouchEnd={event => recordPressEnd(getChangedTouch(event))}
      // A gesture on Android, such as that of a button in a sheet, takes the touch over, and names no place.
      onTouchCancel={() => recordPressEnd(touchStart)}
      // The mouse of a browser.
      onPointerDown={recordPressStart}
      onPointerUp={({nativeEvent}) => recordPressEnd(nativeEvent)}
    >
      {children}
      <DoubleTapBlocker key={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: {flex: 1},
  guard: {
    position: 'absolute',
    width: 2 * DOUBLE_TAP_RADIUS,
    height: 2 * DOUBLE_TAP_RADIUS,
    // Gestures on Android see through what has no colour.
    backgroundColor: '#00000001',
  },
});
