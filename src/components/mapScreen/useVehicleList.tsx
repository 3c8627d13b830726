import {useDispatch, useSelector} from 'react-redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {selectIsScootersListVisible} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';
import {VehicleList} from './VehicleList';

type VehiclesSelector = (state: RootState) => readonly CollectableVehicle[];

/**
 * Reads the vehicles in a separate component. Otherwise, each poll would re-render the map screen, even while the list
 * is closed.
 */
function VehicleListFromStore({selectVehicles}: {selectVehicles: VehiclesSelector}) {
  const vehicles = useSelector(selectVehicles);
  return <VehicleList vehicles={vehicles} />;
}

/**
 * Returns the vehicle list for the bottom sheet. Whether the list is open is stored once for all maps, so it opens and
 * closes on all of them.
 */
export function useVehicleList(selectVehicles: VehiclesSelector): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  const isVisible = useSelector(selectIsScootersListVisible);
  return {
    visible: isVisible,
    renderContent: () => <VehicleListFromStore selectVehicles={selectVehicles} />,
    onClosePress: () => dispatch(changeScootersListVisibilityAction(false)),
  };
}
