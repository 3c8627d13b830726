import type BottomSheet from '@gorhom/bottom-sheet';
import {useCallback, useRef, useState} from 'react';
import {Easing, useSharedValue} from 'react-native-reanimated';

import {useUnmount} from '../../utils/hooks/useUnmount';

export const CLOSED = -1;

// Fast at first: on a slow phone the first frame already shows something of the content.
export const SHEET_ANIMATION = {duration: 250, easing: Easing.out(Easing.cubic)};
const AT_ONCE = {duration: 0};

/**
 * Keeps a sheet where it is wanted: at one of its stops, or closed. The library ignores what it is asked before its
 * first layout, under a screen that covers it and sometimes while it moves. Draw the sheet with `sheetProps`, and with
 * `firstIndex` as its key.
 */
export function useSheetIndex(indexAtFirst: number, onChange: (index: number) => void) {
  const sheet = useRef<BottomSheet>(null);
  const wanted = useRef(indexAtFirst);
  // Only the library itself knows when it can move for the first time. Until then the sheet is drawn anew elsewhere.
  const [firstIndex, setFirstIndex] = useState(indexAtFirst);
  const contentHeight = useRef<number>(undefined);
  const isPostponed = useRef(false);

  // Where the sheet stands, which after a return to the screen is not always where the library believes it to be.
  const animatedIndex = useSharedValue(firstIndex);
  const nextCheck = useRef<ReturnType<typeof setTimeout>>(undefined);
  const checkThatClosed = useCallback(
    (delay = 2 * SHEET_ANIMATION.duration) => {
      clearTimeout(nextCheck.current);
      nextCheck.current = setTimeout(() => {
        if (wanted.current !== CLOSED || animatedIndex.get() <= CLOSED) return;
        // It closes only what it has opened.
        sheet.current?.snapToIndex(0, AT_ONCE);
        sheet.current?.close(AT_ONCE);
        checkThatClosed(50);
      }, delay);
    },
    [animatedIndex],
  );
  useUnmount(() => clearTimeout(nextCheck.current));

  const moveTo = useCallback(
    (index: number) => {
      wanted.current = index;
      isPostponed.current = contentHeight.current === 0;
      if (isPostponed.current) return;
      if (contentHeight.current === undefined) setFirstIndex(index);
      else if (index === CLOSED) sheet.current?.close();
      else sheet.current?.snapToIndex(index);
      if (index === CLOSED) checkThatClosed();
    },
    [checkThatClosed],
  );

  /** To be called at each layout of the content. A screen that covers the sheet takes its height away for a while. */
  const onContentHeight = (height: number) => {
    const isBack = contentHeight.current === 0;
    contentHeight.current = Math.max(0, height);
    if (isPostponed.current) moveTo(wanted.current);
    if (wanted.current === CLOSED) checkThatClosed(isBack ? 0 : undefined);
  };

  return {
    moveTo,
    onContentHeight,
    firstIndex,
    sheetProps: {
      ref: sheet,
      index: firstIndex,
      animatedIndex,
      animationConfigs: SHEET_ANIMATION,
      onChange: (index: number) => {
        onChange(index);
        // A closing right after an opening is ignored, and a change of the content may end it at a stop.
        if (index !== CLOSED && wanted.current === CLOSED) sheet.current?.close();
      },
    },
  };
}
