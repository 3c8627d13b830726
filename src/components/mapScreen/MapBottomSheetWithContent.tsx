import {SnackBarProvider} from '../notices/SnackBarProvider';
import {MapBottomSheet} from '../sheets/MapBottomSheet';
import {MapBottomSheetContent} from './MapBottomSheetContent';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';

/** The one sheet of a map: it shows the first content that wants it, and closes without one. */
export function MapBottomSheetWithContent({contentItems}: {contentItems: readonly MapBottomSheetContentItem[]}) {
  const visibleContentIndex = contentItems.findIndex(({visible}) => visible);
  const item = contentItems[visibleContentIndex];
  return (
    <MapBottomSheet
      minimizedHeight={item?.minimizedHeight}
      isExpanded={item?.isExpanded}
      onClosePress={item?.onClosePress}
      renderContent={controls => (
        <SnackBarProvider bottomOffset={128}>
          <MapBottomSheetContent
            visibleContentIndex={visibleContentIndex}
            showBottomSheet={controls.showBottomSheet}
            hideBottomSheet={controls.hideBottomSheet}>
            {item?.renderContent(controls)}
          </MapBottomSheetContent>
        </SnackBarProvider>
      )}
    />
  );
}
