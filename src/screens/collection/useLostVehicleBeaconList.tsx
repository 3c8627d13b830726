import {useDispatch, useSelector} from 'react-redux';

import type {MapBottomSheetContentItem} from '../../components/mapScreen/MapBottomSheetContentItem';
import {dismissLostVehicleDetectionAction} from '../../rdx/collection/actions';
import {selectDetectedLostVehiclesVisible} from '../../rdx/collection/selectors';
import {isUserManager} from '../../rdx/profile/selectors';
import {LostVehicleBeaconList} from './LostVehicleBeaconList';

export const LOST_VEHICLE_LIST_HEIGHT = 226;

export function useLostVehicleBeaconList(): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const isVisible = useSelector(selectDetectedLostVehiclesVisible);
  const canDismiss = useSelector(isUserManager);
  return {
    visible: isVisible,
    renderContent: ({isBottomSheetScrollable}) => (
      <LostVehicleBeaconList isBottomSheetScrollable={isBottomSheetScrollable} />
    ),
    minimizedHeight: LOST_VEHICLE_LIST_HEIGHT,
    onClosePress: canDismiss ? () => dispatch(dismissLostVehicleDetectionAction()) : undefined,
  };
}
