import {memo} from 'react';
import {useSelector} from 'react-redux';

import type {RentalCityAreaType} from '../../../gen/didodoVazaz/enums/RentalCityAreaType';
import {selectIsClusterizationEnabled} from '../../../rdx/charger/selectors';
import {selectCityAreasByType} from '../../../rdx/cityArea/selectors';
import type {RootState} from '../../../rdx/rootState';
import {CityAreasComponent} from './CityAreasComponent';

interface CityAreasProps {
  /** Defaults to all types. Pass the same array on every render. Otherwise, the map rebuilds the areas each time. */
  displayTypes?: readonly RentalCityAreaType[];
  onPress?(id: number): void;
  /** Defaults to false if the backend groups vehicles by area, and to true otherwise. */
  showIndexIcons?: boolean;
}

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
