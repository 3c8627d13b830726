import {MapBottomSheetWithContent} from '../../components/mapScreen/MapBottomSheetWithContent';
import {useCityAreasFilters} from '../../components/mapScreen/useCityAreasFilters';
import {useVehicleDetailsSheet} from '../../components/mapScreen/useVehicleDetailsSheet';
import {useVehicleList} from '../../components/mapScreen/useVehicleList';
import {selectActiveNavigationVehiclesList} from '../../rdx/tasksNavigation/selectors';

export function NavigationMapBottomSheet() {
  // The order matters: the sheet shows only the first item whose `visible` is true.
  const contentItems = [
    useVehicleDetailsSheet(),
    useVehicleList(selectActiveNavigationVehiclesList),
    useCityAreasFilters(),
  ];
  return <MapBottomSheetWithContent contentItems={contentItems} closesOnBackPress={false} />;
}
