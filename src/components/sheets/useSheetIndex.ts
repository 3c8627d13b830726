import type BottomSheet from '@gorhom/bottom-sheet';
import {useCallback, useRef, useState} from 'react';
import {Easing, useSharedValue} from 'react-native-reanimated';

import {useUnmount} from '../../utils/hooks/useUnmount';

export const CLOSED = -1;

// Fast at first: on a slow phone the first frame already shows something of the content.
export const SHEET_ANIMATION = {duration: 250, easing: Easing.out(Easing.cubic)};
const NO_ANIMATION = {duration: 0};

/**
 * Keeps a sheet where it is wanted: at one of its stops, or closed. The library ignores what it is asked before its
 * first layout, under a screen that covers it and sometimes while it moves. Draw the sheet with `sheetProps`, and with
 * `firstIndex` as its key.
 */
export function useSheetIndex(initialIndex: number, onChange: (index: number) => void) {
  const sheet = useRef<BottomSheet>(null);
  const targetIndex = useRef(initialIndex);
  // Only the library itself knows when it can move for the first time. Until then the sheet is drawn anew elsewhere.
  const [mountIndex, setMountIndex] = useState(initialIndex);
  const contentHeight = useRef<number>(undefined);
  const isPostponed = useRef(false);

  // Where the sheet stands, which after a return to the screen is not always where the library believes it to be.
  const animatedIndex = useSharedValue(mountIndex);
  const nextCheck = useRef<ReturnType<typeof setTimeout>>(undefined);
  const ensureClosed = useCallback(
    (delay = 2 * SHEET_ANIMATION.duration) => {
      clearTimeout(nextCheck.current);
      nextCheck.current = setTimeout(() => {
        if (targetIndex.current !== CLOSED || animatedIndex.get() <= CLOSED) return;
        // It closes only what it has opened.
        sheet.current?.snapToIndex(0, NO_ANIMATION);
        sheet.current?.close(NO_ANIMATION);
        ensureClosed(50);
      }, delay);
    },
    [animatedIndex],
  );
  useUnmount(() => clearTimeout(nextCheck.current));

  const moveToIndex = useCallback(
    (index: number) => {
      targetIndex.current = index;
      isPostponed.current = contentHeight.current === 0;
      if (isPostponed.current) return;
      if (contentHeight.current === undefined) setMountIndex(index);
      else if (index === CLOSED) sheet.current?.close();
      else sheet.current?.snapToIndex(index);
      if (index === CLOSED) ensureClosed();
    },
    [ensureClosed],
  );

  /** To be called at each layout of the content. A screen that covers the sheet takes its height away for a while. */
  const onContentHeightChange = (height: number) => {
    const isBack = contentHeight.current === 0;
    contentHeight.current = Math.max(0, height);
    if (isPostponed.current) moveToIndex(targetIndex.current);
    if (targetIndex.current === CLOSED) ensureClosed(isBack ? 0 : undefined);
  };

  return {
    moveToIndex,
    onContentHeightChange,
    mountIndex,
    sheetProps: {
      ref: sheet,
      index: mountIndex,
      animatedIndex,
      animationConfigs: SHEET_ANIMATION,
      onChange: (index: number) => {
        onChange(index);
        // A closing right after an opening is ignored, and a change of the content may end it at a stop.
        if (index !== CLOSED && targetIndex.current === CLOSED) sheet.current?.close();
      },
    },
  };
}
