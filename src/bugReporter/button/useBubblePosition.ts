import {useState} from 'react';
import {useWindowDimensions} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

import {bugReporterStorage} from '../storage/bugReporterStorage';
import {BugReporterStorageKeys} from '../storage/BugReporterStorageKeys';
import {ICON_PADDING, ICON_SIZE} from './bubbleSize';
import {clamp} from './clamp';

/** The controls at a map's right edge end above it. */
const MAP_CONTROLS_BOTTOM_Y = 404;

export interface BubblePosition {
  /** From the left; from the right where the layout is mirrored. */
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

/** Where the button rests: at the place where it was left, or at the right edge, just below the middle. */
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
    // The window may have been larger then.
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
