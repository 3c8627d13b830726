import {HeadingButton} from '../../components/mapScreen/HeadingButton';
import {MapControlsContainer} from '../../components/mapScreen/MapControlsContainer';
import {MapSettingsButton} from '../../components/mapScreen/MapSettingsButton';
import {MyLocationButton} from '../../components/mapScreen/MyLocationButton';
import {FilterButton} from './filters/FilterButton';

export const CollectionMapControls = () => (
  <MapControlsContainer>
    <FilterButton />
    <HeadingButton />
    <MyLocationButton />
    <MapSettingsButton />
  </MapControlsContainer>
);
