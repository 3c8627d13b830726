import {type ReactNode, useEffect} from 'react';

interface MapBottomSheetContentProps {
  /** -1 without any. */
  visibleContentIndex: number;
  showBottomSheet: () => void;
  hideBottomSheet: () => void;
  children?: ReactNode;
}

/** Opens the sheet for each other content, not for other data of the same one. */
export function MapBottomSheetContent({
  visibleContentIndex,
  showBottomSheet,
  hideBottomSheet,
  children,
}: MapBottomSheetContentProps) {
  useEffect(() => {
    if (visibleContentIndex < 0) hideBottomSheet();
    else showBottomSheet();
  }, [visibleContentIndex, showBottomSheet, hideBottomSheet]);
  return children;
}
