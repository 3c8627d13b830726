import {type ReactNode, useEffect, useState, useSyncExternalStore} from 'react';
import {type GestureResponderEvent, StyleSheet, View} from 'react-native';

import {isMirrored} from '../../platform/isMirrored';
import {frontChanges} from './frontChanges';

/** The taps of a double tap lie no further apart. */
const DOUBLE_TAP_MS = 300;
const DOUBLE_TAP_REACH = 48;

let lastPress: {x: number; y: number} | undefined;
let startOfTouch = {pageX: 0, pageY: 0};
let frontAtStart = 0;

function startPress(): void {
  frontAtStart = frontChanges.getCount();
}

// Of its end: a press that goes on while something comes to the front is not for the guard to take.
function rememberPress({pageX, pageY}: {pageX: number; pageY: number}): void {
  lastPress = {x: pageX, y: pageY};
  if (frontAtStart === frontChanges.getCount()) return;
  // Some buttons act before the end of their press arrives here: the guard still lies where the one before was.
  frontChanges.add();
  startPress();
}
const getTouch = ({nativeEvent}: GestureResponderEvent) => nativeEvent.changedTouches[0];

/** Lies for a moment where the last press was, and takes the next one there. */
function Guard() {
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
  const side = press.x - DOUBLE_TAP_REACH;
  return (
    <View
      // "Left" means right in a mirrored layout, but not to a finger.
      style={[styles.guard, isMirrored() ? {right: side} : {left: side}, {top: press.y - DOUBLE_TAP_REACH}]}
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
  const change = useSyncExternalStore(frontChanges.watch, frontChanges.getCount);
  return (
    <View
      style={styles.root}
      onTouchStart={event => {
        startOfTouch = getTouch(event);
        startPress();
      }}
      onTouchEnd={event => rememberPress(getTouch(event))}
      // A gesture on Android, such as that of a button in a sheet, takes the touch over, and names no place.
      onTouchCancel={() => rememberPress(startOfTouch)}
      // The mouse of a browser.
      onPointerDown={startPress}
      onPointerUp={({nativeEvent}) => rememberPress(nativeEvent)}
    >
      {children}
      <Guard key={change} />
    </View>
  );
}

const styles = StyleSheet.create({
  root: {flex: 1},
  guard: {
    position: 'absolute',
    width: 2 * DOUBLE_TAP_REACH,
    height: 2 * DOUBLE_TAP_REACH,
    // Gestures on Android see through what has no colour.
    backgroundColor: '#00000001',
  },
});
