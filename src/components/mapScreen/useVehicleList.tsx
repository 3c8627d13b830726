import {useDispatch, useSelector} from 'react-redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {selectIsScootersListVisible} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';
import {VehicleList} from './VehicleList';

type VehiclesSelector = (state: RootState) => readonly CollectableVehicle[];

/** Reads the list itself, so that polls redraw nothing while the list is closed. */
const VehicleListFromStore = ({selectVehicles}: {selectVehicles: VehiclesSelector}) => (
  <VehicleList vehicles={useSelector(selectVehicles)} />
);

/** All maps show or hide their list together. */
export function useVehicleList(selectVehicles: VehiclesSelector): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  return {
    visible: useSelector(selectIsScootersListVisible),
    renderContent: () => <VehicleListFromStore selectVehicles={selectVehicles} />,
    onClosePress: () => dispatch(changeScootersListVisibilityAction(false)),
  };
}
