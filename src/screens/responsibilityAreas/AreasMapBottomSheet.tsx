import type {ReactNode} from 'react';

import {MapBottomSheet} from '../../components/sheets/MapBottomSheet';

export const AreasMapBottomSheet = ({children}: {children: ReactNode}) => (
  <MapBottomSheet isInitiallyOpen minimizedHeight={300} backdropPressBehavior="none" renderContent={() => children} />
);
