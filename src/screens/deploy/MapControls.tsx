import {useIntl} from 'react-intl';

import {HeadingButton} from '../../components/mapScreen/HeadingButton';
import {MapControlButton} from '../../components/mapScreen/MapControlButton';
import {MapControlsContainer} from '../../components/mapScreen/MapControlsContainer';
import {MapSettingsButton} from '../../components/mapScreen/MapSettingsButton';
import {MyLocationButton} from '../../components/mapScreen/MyLocationButton';

interface MapControlsProps {
  isSearchButtonVisible?: boolean;
  onSearchButtonPress: () => void;
  /** Called when the settings button is pressed, before the settings open or close. */
  onCityAreasButtonPress: () => void;
}

export function MapControls({
  isSearchButtonVisible = false,
  onSearchButtonPress,
  onCityAreasButtonPress,
}: MapControlsProps) {
  const {formatMessage} = useIntl();
  return (
    <MapControlsContainer>
      {isSearchButtonVisible && (
        <MapControlButton
          iconName="search"
          accessibilityLabel={formatMessage({id: $tk.views.SpotSearch.title})}
          onPress={onSearchButtonPress}
        />
      )}
      <HeadingButton />
      <MyLocationButton />
      <MapSettingsButton onPress={onCityAreasButtonPress} />
    </MapControlsContainer>
  );
}
