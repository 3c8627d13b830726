import {SnackBarProvider} from '../notices/SnackBarProvider';
import {useDismissOnBackPress} from '../screen/useDismissOnBackPress';
import {MapBottomSheet} from '../sheets/MapBottomSheet';
import {MapBottomSheetContent} from './MapBottomSheetContent';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';

interface MapBottomSheetWithContentProps {
  contentItems: readonly MapBottomSheetContentItem[];
  /** Stays at the top of the sheet, whichever content is visible. */
  banner?: {intlId: string; color: string};
  /** Set this to false on maps that disable the hardware back button. */
  closesOnBackPress?: boolean;
}

/** The bottom sheet of a map. Shows the first visible content item and closes if there is none. */
export function MapBottomSheetWithContent({
  contentItems,
  banner,
  closesOnBackPress = true,
}: MapBottomSheetWithContentProps) {
  const visibleContentIndex = contentItems.findIndex(({visible}) => visible);
  const item = contentItems[visibleContentIndex];
  useDismissOnBackPress(closesOnBackPress && item?.onClosePress);
  return (
    // The provider must wrap the sheet. If it were inside, snack bars would be off the screen while the sheet is
    // collapsed.
    <SnackBarProvider bottomOffset={128}>
      <MapBottomSheet
        minimizedHeight={item?.minimizedHeight}
        isExpanded={item?.isExpanded}
        isInitiallyOpen={item !== undefined}
        onClosePress={item?.onClosePress}
        enableStickyStatusBar={banner !== undefined}
        stickyStatusBarIntlId={banner?.intlId}
        stickyStatusBarColor={banner?.color}
        renderContent={controls => (
          <MapBottomSheetContent
            visibleContentIndex={visibleContentIndex}
            showBottomSheet={controls.showBottomSheet}
            hideBottomSheet={controls.hideBottomSheet}
          >
            {item?.renderContent(controls)}
          </MapBottomSheetContent>
        )}
      />
    </SnackBarProvider>
  );
}
