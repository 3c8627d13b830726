import type {ReactNode} from 'react';

import type {MapBottomSheetControls, MapBottomSheetProps} from '../sheets/MapBottomSheet';

export interface MapBottomSheetContentItem extends Pick<
  MapBottomSheetProps,
  'onClosePress' | 'minimizedHeight' | 'isExpanded'
> {
  /** True if this content should be shown. If this is true for several items, the sheet shows the first. */
  visible: boolean;
  renderContent: (controls: MapBottomSheetControls) => ReactNode;
}
