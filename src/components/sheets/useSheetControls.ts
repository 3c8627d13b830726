import type BottomSheet from '@gorhom/bottom-sheet';
import {useCallback, useRef, useState} from 'react';
import {Easing, useSharedValue} from 'react-native-reanimated';

import {useUnmount} from '../../utils/hooks/useUnmount';

export const CLOSED = -1;

// The animation starts fast, so that the first frame shows some of the content even on a slow phone.
export const SHEET_ANIMATION_CONFIG = {duration: 250, easing: Easing.out(Easing.cubic)};
const NO_ANIMATION_CONFIG = {duration: 0};

/**
 * Keeps a bottom sheet at the requested snap point, or closed. The library ignores requests before its first layout,
 * while another screen covers the sheet, and sometimes while the sheet is moving. Pass `sheetProps` to the sheet and
 * use `mountIndex` as its key.
 */
export function useSheetControls(initialIndex: number, onChange: (index: number) => void) {
  const sheet = useRef<BottomSheet>(null);
  const targetIndex = useRef(initialIndex);
  // The sheet can't move before its first layout. Until then, changing this key remounts it at the requested position.
  const [mountIndex, setMountIndex] = useState(initialIndex);
  const contentHeight = useRef<number>(undefined);
  const isPostponed = useRef(false);

  // Actual position of the sheet. Use this to check if the sheet has closed, because the library's own state can be
  // wrong after the worker returns to the screen.
  const animatedIndex = useSharedValue(mountIndex);
  const nextCheck = useRef<ReturnType<typeof setTimeout>>(undefined);
  const ensureClosed = useCallback(
    (delay = 2 * SHEET_ANIMATION_CONFIG.duration) => {
      clearTimeout(nextCheck.current);
      nextCheck.current = setTimeout(() => {
        if (targetIndex.current !== CLOSED || animatedIndex.get() <= CLOSED) return;
        // Open the sheet first, because the library only closes a sheet that it considers open.
        sheet.current?.snapToIndex(0, NO_ANIMATION_CONFIG);
        sheet.current?.close(NO_ANIMATION_CONFIG);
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

  /** Call this on each layout of the sheet's content. The height is 0 while another screen covers the sheet. */
  const onContentHeightChange = (height: number) => {
    const wasCovered = contentHeight.current === 0;
    contentHeight.current = Math.max(0, height);
    if (isPostponed.current) moveToIndex(targetIndex.current);
    if (targetIndex.current === CLOSED) ensureClosed(wasCovered ? 0 : undefined);
  };

  return {
    moveToIndex,
    onContentHeightChange,
    mountIndex,
    sheetProps: {
      ref: sheet,
      index: mountIndex,
      animatedIndex,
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
