import {useDispatch, useSelector} from 'react-redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {changeScootersListVisibilityAction} from '../../rdx/collection/actions';
import {selectIsScootersListVisible} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';
import type {MapBottomSheetContentItem} from './MapBottomSheetContentItem';
import {VehicleList} from './VehicleList';

type SelectVehicles = (state: RootState) => readonly CollectableVehicle[];

/** Reads the list itself, so that polls redraw nothing while the list is closed. */
const SelectedVehicles = ({selectVehicles}: {selectVehicles: SelectVehicles}) => (
  <VehicleList vehicles={useSelector(selectVehicles)} />
);

/** All maps show or hide their list together. */
export function useVehicleList(selectVehicles: SelectVehicles): MapBottomSheetContentItem {
  const dispatch = useDispatch();
  return {
    visible: useSelector(selectIsScootersListVisible),
    renderContent: () => <SelectedVehicles selectVehicles={selectVehicles} />,
    onClosePress: () => dispatch(changeScootersListVisibilityAction(false)),
  };
}
