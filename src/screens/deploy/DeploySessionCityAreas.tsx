import {useMemo} from 'react';
import {useSelector} from 'react-redux';

import {CityAreasComponent} from '../../components/map/areas/CityAreasComponent';
import {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import {selectCityAreasByType, selectCityAreasVisibility} from '../../rdx/cityArea/selectors';
import {selectSpots} from '../../rdx/deploy/spots/selectors';
import type {RootState} from '../../rdx/rootState';

/**
 * Shows the areas of the listed deployment spots if `isDeploymentSpotsAreasVisible` is true. Other areas are shown if
 * the worker has turned them on.
 */
export function DeploySessionCityAreas({isDeploymentSpotsAreasVisible}: {isDeploymentSpotsAreasVisible: boolean}) {
  const areas = useSelector((state: RootState) => selectCityAreasByType(state));
  const spots = useSelector(selectSpots);
  const hasCityAreas = useSelector(selectCityAreasVisibility);
  const shown = useMemo(() => {
    const spotIds = new Set(spots.map(({id}) => id));
    return areas.filter(({id, type}) =>
      type === RentalCityAreaType.DEPLOYMENT_SPOT ? isDeploymentSpotsAreasVisible && spotIds.has(id) : hasCityAreas,
    );
  }, [areas, spots, hasCityAreas, isDeploymentSpotsAreasVisible]);
  return <CityAreasComponent cityAreas={shown} />;
}
