import {type ReactNode, useCallback, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {clearCenterMapOnLocationAction} from '../../rdx/collection/actions';
import {toggleFiltersPanelAction} from '../../rdx/collection/filters/actions';
import {selectMapCenterLocation} from '../../rdx/collection/selectors';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';
import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {MapView} from '../map/MapView';
import {useZoomToPosition} from './useZoomToPosition';

/**
 * Map for screens that show vehicles. If the store contains a requested position, the map moves there. Pressing the map
 * outside of its markers deselects the vehicle and closes the filters and the map settings.
 */
export function BaseMap({children}: {children: ReactNode}) {
  const dispatch = useDispatch();
  const zoomToPosition = useZoomToPosition();
  const center = useSelector(selectMapCenterLocation);
  useEffect(() => {
    if (!center) return;
    zoomToPosition(center);
    dispatch(clearCenterMapOnLocationAction());
  }, [center, dispatch, zoomToPosition]);

  const closeAll = useCallback(() => {
    dispatch(removeSelectedVehicleAction());
    dispatch(toggleFiltersPanelAction(false));
    dispatch(toggleMapSettingsPanelAction(false));
  }, [dispatch]);
  return <MapView onPress={closeAll}>{children}</MapView>;
}
