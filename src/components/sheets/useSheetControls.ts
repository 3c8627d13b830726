import type BottomSheet from '@gorhom/bottom-sheet';
import {useCallback, useRef, useState} from 'react';
import {Easing} from 'react-native-reanimated';

export const CLOSED = -1;

// The animation starts fast, so that the first frame shows some of the content even on a slow phone.
export const SHEET_ANIMATION_CONFIG = {duration: 250, easing: Easing.out(Easing.cubic)};

/**
 * Keeps a bottom sheet at the requested snap point, or closed. Pass `sheetProps` to the sheet and use `mountIndex` as
 * its key.
 */
export function useSheetControls(initialIndex: number, onChange: (index: number) => void) {
  const sheet = useRef<BottomSheet>(null);
  const targetIndex = useRef(initialIndex);
  // The sheet can't move before its first layout. Until then, changing this key remounts it at the requested position.
  const [mountIndex, setMountIndex] = useState(initialIndex);
  const isLaidOut = useRef(false);

  const moveToIndex = useCallback((index: number) => {
    targetIndex.current = index;
    if (!isLaidOut.current) setMountIndex(index);
    else if (index === CLOSED) sheet.current?.close();
    else sheet.current?.snapToIndex(index);
  }, []);

  return {
    moveToIndex,
    /**
     * Call this on each layout of the sheet's content. The first layout has no height, apart from rounding errors. The
     * library still ignores all requests then.
     */
    onContentLayout: (height: number) => {
      isLaidOut.current ||= height >= 1;
    },
    mountIndex,
    sheetProps: {
      ref: sheet,
      index: mountIndex,
      animationConfigs: SHEET_ANIMATION_CONFIG,
      onChange: (index: number) => {
        onChange(index);
        // Close the sheet again if needed. The library ignores a close right after an open, and a content change can
        // stop the sheet at a snap point while it is closing.
        if (index !== CLOSED && targetIndex.current === CLOSED) sheet.current?.close();
      },
    },
  };
}
