import {type ReactNode, useEffect, useState, useSyncExternalStore} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';

import {navigationRef} from '../../app/navigation/navigationRef';
import {isRTL} from '../../platform/isRTL';
import {topLayerChangeCounter} from '../../utils/topLayerChangeCounter';

/** Maximum time and distance between the two taps of a double tap. */
export const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_RADIUS = 48;

navigationRef.addListener('state', topLayerChangeCounter.add);

let lastPress: {x: number; y: number} | undefined;
let touchStart = {pageX: 0, pageY: 0};
let topLayerChangesAtPressStart = 0;

function recordPressStart(): void {
  topLayerChangesAtPressStart = topLayerChangeCounter.getCount();
}

// Remembers a press only once it has ended. Otherwise, if a screen opened while the finger was still down, the guard
// would block that press.
function handlePressEnd({pageX, pageY}: {pageX: number; pageY: number}): void {
  lastPress = {x: pageX, y: pageY};
  if (topLayerChangesAtPressStart === topLayerChangeCounter.getCount()) return;
  // Some buttons open a screen before this function runs, so `DoubleTapBlocker` still covers the position of the
  // previous press. Count another change to move it to this press.
  topLayerChangeCounter.add();
  // Browsers report the end of a touch twice, as a pointer event and as a touch event. Don't count another change for the
  // second one.
  recordPressStart();
}

const getChangedTouch = ({nativeEvent}: GestureResponderEvent) => nativeEvent.changedTouches[0];

/** Covers the position of the last press for a moment, to catch a second tap there. */
function DoubleTapBlocker() {
  const [press] = useState(() => lastPress);
  const [isTimeUp, setIsTimeUp] = useState(false);
  const [isPressed, setIsPressed] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    // Start the timer after the next frame, because a slow phone renders the new screen late and only then processes
    // earlier taps.
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => setIsTimeUp(true), DOUBLE_TAP_MS);
    });
    return () => {
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, []);
  if (!press || (isTimeUp && !isPressed)) return null;
  const left = press.x - DOUBLE_TAP_RADIUS;
  return (
    <View
      // In a right-to-left layout, React Native swaps `left` and `right`, but touch coordinates stay the same.
      style={[styles.guard, isRTL() ? {right: left} : {left}, {top: press.y - DOUBLE_TAP_RADIUS}]}
      onTouchStart={() => setIsPressed(true)}
      onTouchEnd={event => {
        // Otherwise, the browser would trigger a click and take the focus away from text fields.
        event.preventDefault();
        setIsPressed(false);
      }}
      onTouchCancel={() => setIsPressed(false)}
    />
  );
}

/**
 * Prevents the second tap of a double tap from pressing something on a screen or dialog that the first tap has just
 * opened, or uncovered by closing another one. Taps elsewhere work immediately.
 */
export function DoubleTapGuard({children}: {children: ReactNode}) {
  const topLayerChangeCount = useSyncExternalStore(topLayerChangeCounter.watch, topLayerChangeCounter.getCount);
  return (
    <View
      style={styles.root}
      onTouchStart={event => {
        touchStart = getChangedTouch(event);
        recordPressStart();
      }}
      onTouchEnd={event => handlePressEnd(getChangedTouch(event))}
      // On Android, gesture handlers (such as buttons in a sheet) take over the touch. The cancel event has no
      // position, so use the position where the touch started.
      onTouchCancel={() => handlePressEnd(touchStart)}
      // Handle mouse events in a browser.
      onPointerDown={recordPressStart}
      onPointerUp={({nativeEvent}) => handlePressEnd(nativeEvent)}
    >
      {children}
      <DoubleTapBlocker key={topLayerChangeCount} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: {flex: 1},
  guard: {
    position: 'absolute',
    width: 2 * DOUBLE_TAP_RADIUS,
    height: 2 * DOUBLE_TAP_RADIUS,
    // Almost transparent, because gesture handlers on Android ignore views without a color.
    backgroundColor: '#00000001',
  },
});
