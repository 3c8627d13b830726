import {useState} from 'react';
import {useWindowDimensions} from 'react-native';
import {clamp} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {bugReporterStorage} from '../storage/bugReporterStorage';
import {BugReporterStorageKeys} from '../storage/BugReporterStorageKeys';
import {ICON_PADDING, ICON_SIZE} from './bubbleSize';

/**
 * Bottom edge of a map's controls, measured from the top of the safe area. By default, the button is placed below this
 * edge, so that it doesn't cover the controls.
 */
const MAP_CONTROLS_BOTTOM_Y = 404;

export interface BubblePosition {
  /** Distance from the left edge, or from the right edge in right-to-left layouts. */
  x: number;
  y: number;
}

const toCoordinateOrZero = (value: unknown) => (typeof value === 'number' ? value : 0);

function readStoredBubblePosition(): BubblePosition | undefined {
  const text = bugReporterStorage.get(BugReporterStorageKeys.BUBBLE_POSITION);
  if (text === undefined) return undefined;
  try {
    const stored = JSON.parse(text);
    return stored === null ? undefined : {x: toCoordinateOrZero(stored.x), y: toCoordinateOrZero(stored.y)};
  } catch {
    return undefined;
  }
}

/**
 * Returns the button's position and a function to save it. By default, the button is at the right edge, below the
 * middle of the screen and below the map's controls.
 */
export function useBubblePosition() {
  const {width, height} = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const right = width - insets.right - ICON_SIZE - ICON_PADDING;
  const keepInSafeArea = ({x, y}: BubblePosition): BubblePosition => ({
    x: clamp(x, insets.left + ICON_PADDING, right),
    y: clamp(y, insets.top + ICON_PADDING, height - insets.bottom - ICON_SIZE - ICON_PADDING),
  });
  const [bubblePosition, setBubblePosition] = useState(() => {
    const stored = readStoredBubblePosition();
    // If the position was saved when the window was larger, move the button back into view.
    return stored
      ? keepInSafeArea(stored)
      : {x: right, y: Math.max(height / 2 + ICON_PADDING, insets.top + MAP_CONTROLS_BOTTOM_Y)};
  });
  const saveBubblePosition = (position: BubblePosition) => {
    const restingPosition = keepInSafeArea(position);
    bugReporterStorage.set(BugReporterStorageKeys.BUBBLE_POSITION, JSON.stringify(restingPosition));
    setBubblePosition(restingPosition);
  };
  return {bubblePosition, saveBubblePosition};
}
