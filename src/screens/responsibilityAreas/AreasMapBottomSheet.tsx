import type {ReactNode} from 'react';

import {MapBottomSheetContent} from '../../components/mapScreen/MapBottomSheetContent';
import {MapBottomSheet} from '../../components/sheets/MapBottomSheet';

export const AreasMapBottomSheet = ({children}: {children: ReactNode}) => (
  <MapBottomSheet
    isInitiallyOpen
    minimizedHeight={300}
    backdropPressBehavior="none"
    renderContent={({showBottomSheet, hideBottomSheet}) => (
      <MapBottomSheetContent
        visibleContentIndex={0}
        showBottomSheet={showBottomSheet}
        hideBottomSheet={hideBottomSheet}
      >
        {children}
      </MapBottomSheetContent>
    )}
  />
);
