import {useSelector} from 'react-redux';

import {MapBottomSheetWithContent} from '../../components/mapScreen/MapBottomSheetWithContent';
import {useCityAreasFilters} from '../../components/mapScreen/useCityAreasFilters';
import {useVehicleDetailsSheet} from '../../components/mapScreen/useVehicleDetailsSheet';
import {selectSelectedSpot} from '../../rdx/deploy/spots/selectors';
import {Colors} from '../../uikit';
import {useSpotDetailsSheet} from './useSpotDetailsSheet';
import {useSpotSearchPanel} from './useSpotSearchPanel';

const lockedSpotBannerProps = {intlId: $tk.views.SpotDetails.spotIsLocked, color: Colors.bg.actionPrimary};

interface DeploySessionBottomSheetProps {
  isSpotSearchVisible?: boolean;
  setIsSpotSearchVisible: (isVisible: boolean) => void;
}

export function DeploySessionBottomSheet({
  isSpotSearchVisible = false,
  setIsSpotSearchVisible,
}: DeploySessionBottomSheetProps) {
  const isLocked = Boolean(useSelector(selectSelectedSpot)?.spot_block);
  // The order matters: the sheet shows only the first item whose `visible` is true.
  const contentItems = [
    useVehicleDetailsSheet({hasMainButton: true}),
    useCityAreasFilters(),
    useSpotDetailsSheet(),
    useSpotSearchPanel(isSpotSearchVisible, setIsSpotSearchVisible),
  ];
  return (
    <MapBottomSheetWithContent contentItems={contentItems} banner={isLocked ? lockedSpotBannerProps : undefined} />
  );
}
