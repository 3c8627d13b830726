import {memo} from 'react';
import {useSelector} from 'react-redux';

import {selectOtherChargerLocations} from '../../../rdx/chargers/selectors';
import {ChargerLocationsLayer} from './ChargerLocationsLayer';
import {ChargerLocationsProvider} from './ChargerLocationsProvider';

/** Shows the positions of the worker's colleagues. They update while the screen is focused. */
export const ChargerLocations = memo(function ChargerLocations({zoomLevel}: {zoomLevel: number}) {
  const locations = useSelector(selectOtherChargerLocations);
  return (
    <>
      <ChargerLocationsProvider />
      <ChargerLocationsLayer locations={locations} zoomLevel={zoomLevel} />
    </>
  );
});
