import {useDispatch, useSelector} from 'react-redux';

import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';
import {VehicleDetails} from '../vehicle/VehicleDetails';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';

export function useVehicleDetailsSheet(): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const selectedId = useSelector(selectSelectedVehicleId);
  return {
    visible: selectedId !== null,
    renderContent: ({isBottomSheetScrollable}) => (
      <VehicleDetails vehicleId={selectedId} isBottomSheetScrollable={isBottomSheetScrollable} />
    ),
    onClosePress: () => dispatch(removeSelectedVehicleAction()),
  };
}
