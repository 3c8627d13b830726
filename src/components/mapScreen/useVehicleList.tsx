import {useDispatch, useSelector} from 'react-redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {selectIsScootersListVisible} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';
import {VehicleList} from './VehicleList';

type VehiclesSelector = (state: RootState) => readonly CollectableVehicle[];

/** This is a separate component, so that polls don't re-render anything while the list is closed. */
const VehicleListFromStore = ({selectVehicles}: {selectVehicles: VehiclesSelector}) => (
  <VehicleList vehicles={useSelector(selectVehicles)} />
);

/** The list opens and closes on all maps at once. */
export function useVehicleList(selectVehicles: VehiclesSelector): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  return {
    visible: useSelector(selectIsScootersListVisible),
    renderContent: () => <VehicleListFromStore selectVehicles={selectVehicles} />,
    onClosePress: () => dispatch(changeScootersListVisibilityAction(false)),
  };
}
