import {memo} from 'react';
import {useSelector} from 'react-redux';

import type {RentalCityAreaType} from '../../../gen/didodoVazaz/enums/RentalCityAreaType';
import {selectIsClusterizationEnabled} from '../../../rdx/charger/selectors';
import {selectCityAreasByType} from '../../../rdx/cityArea/selectors';
import type {RootState} from '../../../rdx/rootState';
import {CityAreasComponent} from './CityAreasComponent';

interface CityAreasProps {
  /** All types without it. Keep one list, or the areas are built anew at each draw. */
  displayTypes?: readonly RentalCityAreaType[];
  onPress?(id: number): void;
  /** Without it, numbers are shown unless the backend gathers vehicles by area. */
  showIndexIcons?: boolean;
}

/** The active city's areas. */
export const CityAreas = memo(function CityAreas({displayTypes, onPress, showIndexIcons}: CityAreasProps) {
  const cityAreas = useSelector((state: RootState) => selectCityAreasByType(state, {types: displayTypes}));
  const isClusterizationEnabled = useSelector(selectIsClusterizationEnabled);
  return (
    <CityAreasComponent
      cityAreas={cityAreas}
      onPress={onPress}
      showIndexIcons={showIndexIcons ?? !isClusterizationEnabled}
    />
  );
});
