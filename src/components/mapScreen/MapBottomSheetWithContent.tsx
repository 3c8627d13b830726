import {SnackBarProvider} from '../notices/SnackBarProvider';
import {MapBottomSheet} from '../sheets/MapBottomSheet';
import {MapBottomSheetContent} from './MapBottomSheetContent';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';

interface MapBottomSheetWithContentProps {
  contentItems: readonly MapBottomSheetContentItem[];
  /** Stands on top of the sheet, whatever it shows. */
  banner?: {intlId: string; color: string};
}

/** The one sheet of a map: it shows the first content that wants it, and closes without one. */
export function MapBottomSheetWithContent({contentItems, banner}: MapBottomSheetWithContentProps) {
  const visibleContentIndex = contentItems.findIndex(({visible}) => visible);
  const item = contentItems[visibleContentIndex];
  return (
    // Around the sheet, not in it: the lower part of a collapsed sheet lies below the screen.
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
