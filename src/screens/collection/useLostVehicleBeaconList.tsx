import {useDispatch, useSelector} from 'react-redux';

import type {MapBottomSheetContentItem} from '../../components/mapScreen/MapBottomSheetContentItem';
import {dismissLostVehicleDetectionAction} from '../../rdx/collection/actions';
import {selectDetectedLostVehiclesVisible} from '../../rdx/collection/selectors';
import {isUserManager} from '../../rdx/profile/selectors';
import {LostVehicleBeaconList} from './LostVehicleBeaconList';

export function useLostVehicleBeaconList(): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const canDismiss = useSelector(isUserManager);
  return {
    visible: useSelector(selectDetectedLostVehiclesVisible),
    renderContent: ({isBottomSheetScrollable}) => (
      <LostVehicleBeaconList isBottomSheetScrollable={isBottomSheetScrollable} />
    ),
    minimizedHeight: 226,
    onClosePress: canDismiss ? () => dispatch(dismissLostVehicleDetectionAction()) : undefined,
  };
}
