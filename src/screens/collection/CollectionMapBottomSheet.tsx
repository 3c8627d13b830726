import {MapBottomSheetWithContent} from '../../components/mapScreen/MapBottomSheetWithContent';
import {useCityAreasFilters} from '../../components/mapScreen/useCityAreasFilters';
import {useVehicleDetailsSheet} from '../../components/mapScreen/useVehicleDetailsSheet';
import {useFilterGroupsView} from './filters/useFilterGroupsView';
import {useCollectableVehicleList} from './useCollectableVehicleList';
import {useLostVehicleBeaconList} from './useLostVehicleBeaconList';

export function CollectionMapBottomSheet() {
  // The sheet shows only the first visible item, so the order matters.
  const contentItems = [
    useVehicleDetailsSheet(),
    useCollectableVehicleList(),
    useFilterGroupsView(),
    useCityAreasFilters(),
    useLostVehicleBeaconList(),
  ];
  return <MapBottomSheetWithContent contentItems={contentItems} />;
}
