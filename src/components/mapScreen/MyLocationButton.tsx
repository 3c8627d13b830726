import {useIntl} from 'react-intl';
import {useStore} from 'react-redux';

import {getCurrentPositionBySensorAction} from '../../rdx/position/actions';
import {selectAvailablePositionData} from '../../rdx/position/selectors';
import type {RootState} from '../../rdx/rootState';
import {useMapViewContext} from '../map/MapViewContext';
import {MapControlButton} from './MapControlButton';

export function MyLocationButton() {
  const {formatMessage} = useIntl();
  const store = useStore<RootState>();
  const {fitMapIntoPositionRadius} = useMapViewContext();
  const showOwnPosition = () => {
    store.dispatch(getCurrentPositionBySensorAction());
    fitMapIntoPositionRadius(selectAvailablePositionData(store.getState()));
  };
  return (
    <MapControlButton
      iconName="my-location"
      accessibilityLabel={formatMessage({id: $tk.iconButtons.myLocation})}
      onPress={showOwnPosition}
    />
  );
}
