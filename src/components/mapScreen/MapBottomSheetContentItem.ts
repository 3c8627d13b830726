import type {ReactNode} from 'react';

import type {MapBottomSheetControls, MapBottomSheetProps} from '../sheets/MapBottomSheet';

/** Something that a map can show in its sheet. */
export interface MapBottomSheetContentItem extends Pick<
  MapBottomSheetProps,
  'onClosePress' | 'minimizedHeight' | 'isExpanded'
> {
  /** It wants the sheet; the first of those that do gets it. */
  visible: boolean;
  renderContent: (controls: MapBottomSheetControls) => ReactNode;
}
