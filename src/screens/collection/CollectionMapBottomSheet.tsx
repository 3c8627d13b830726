import {MapBottomSheetWithContent} from '../../components/mapScreen/MapBottomSheetWithContent';
import {useCityAreasFilters} from '../../components/mapScreen/useCityAreasFilters';
import {useVehicleDetailsSheet} from '../../components/mapScreen/useVehicleDetailsSheet';
import {useVehicleList} from '../../components/mapScreen/useVehicleList';
import {selectCollectableVehiclesList} from '../../rdx/collection/selectors';
import {useLostVehicleBeaconList} from './useLostVehicleBeaconList';

export function CollectionMapBottomSheet() {
  // The first that is visible gets the sheet.
  const contentItems = [
    useVehicleDetailsSheet(),
    useVehicleList(selectCollectableVehiclesList),
    useCityAreasFilters(),
    useLostVehicleBeaconList(),
  ];
  return <MapBottomSheetWithContent contentItems={contentItems} />;
}
