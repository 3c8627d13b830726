import {HeadingButton} from '../../components/mapScreen/HeadingButton';
import {MapControlsContainer} from '../../components/mapScreen/MapControlsContainer';
import {MapSettingsButton} from '../../components/mapScreen/MapSettingsButton';
import {MyLocationButton} from '../../components/mapScreen/MyLocationButton';

export const CollectionMapControls = () => (
  <MapControlsContainer>
    <HeadingButton />
    <MyLocationButton />
    <MapSettingsButton />
  </MapControlsContainer>
);
