import {type ReactNode, useEffect} from 'react';

interface MapBottomSheetContentProps {
  /** -1 if no content is visible. */
  visibleContentIndex: number;
  showBottomSheet: () => void;
  hideBottomSheet: () => void;
  children?: ReactNode;
}

/**
 * Opens the sheet when different content becomes visible, but not when only the data in the current content changes.
 */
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
