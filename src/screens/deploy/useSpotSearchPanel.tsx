import {useCallback} from 'react';

import type {MapBottomSheetContentItem} from '../../components/mapScreen/MapBottomSheetContentItem';
import {SpotSearchContent} from './SpotSearchContent';

export function useSpotSearchPanel(
  visible: boolean,
  setVisible: (isVisible: boolean) => void,
): MapBottomSheetContentItem {
  const close = useCallback(() => setVisible(false), [setVisible]);
  return {visible, renderContent: () => <SpotSearchContent onSpotSelect={close} />, onClosePress: close};
}
