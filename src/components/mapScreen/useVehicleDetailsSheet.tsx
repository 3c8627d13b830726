import {useDispatch, useSelector} from 'react-redux';

import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';
import {VehicleDetails} from '../vehicle/VehicleDetails';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';
import {useZoomToPosition} from './useZoomToPosition';

interface VehicleDetailsSheetOptions {
  /** Shows the button that locks and unlocks the vehicle. */
  hasMainButton?: boolean;
}

export function useVehicleDetailsSheet({
  hasMainButton = false,
}: VehicleDetailsSheetOptions = {}): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const zoomToPosition = useZoomToPosition();
  const selectedId = useSelector(selectSelectedVehicleId);
  return {
    visible: selectedId !== null,
    renderContent: ({isBottomSheetScrollable, minimizeBottomSheet}) => (
      <VehicleDetails
        vehicleId={selectedId}
        hasMainButton={hasMainButton}
        isBottomSheetScrollable={isBottomSheetScrollable}
        onVehicleLocationPress={location => void minimizeBottomSheet().then(() => zoomToPosition(location))}
      />
    ),
    onClosePress: () => dispatch(removeSelectedVehicleAction()),
  };
}
