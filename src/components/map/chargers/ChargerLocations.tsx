import {memo} from 'react';
import {useSelector} from 'react-redux';

import {selectOtherChargerLocations} from '../../../rdx/chargers/selectors';
import {ChargerLocationsLayer} from './ChargerLocationsLayer';
import {ChargerLocationsProvider} from './ChargerLocationsProvider';

/** The co-workers, kept up to date while the map is on screen. */
export const ChargerLocations = memo(function ChargerLocations({zoomLevel}: {zoomLevel: number}) {
  const locations = useSelector(selectOtherChargerLocations);
  return (
    <>
      <ChargerLocationsProvider />
      <ChargerLocationsLayer locations={locations} zoomLevel={zoomLevel} />
    </>
  );
});
