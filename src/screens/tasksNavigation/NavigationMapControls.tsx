import {useIntl} from 'react-intl';
import {useDispatch} from 'react-redux';

import {HeadingButton} from '../../components/mapScreen/HeadingButton';
import {MapControlButton} from '../../components/mapScreen/MapControlButton';
import {MapControlsContainer} from '../../components/mapScreen/MapControlsContainer';
import {MapSettingsButton} from '../../components/mapScreen/MapSettingsButton';
import {MyLocationButton} from '../../components/mapScreen/MyLocationButton';
import {endActiveNavigationAction} from '../../rdx/tasksNavigation/actions';

function EndNavigationButton() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  return (
    <MapControlButton
      iconName="finish"
      accessibilityLabel={formatMessage({id: $tk.iconButtons.endNavigation})}
      onPress={() => dispatch(endActiveNavigationAction())}
    />
  );
}

export const NavigationMapControls = () => (
  <MapControlsContainer>
    <EndNavigationButton />
    <HeadingButton />
    <MyLocationButton />
    <MapSettingsButton />
  </MapControlsContainer>
);
