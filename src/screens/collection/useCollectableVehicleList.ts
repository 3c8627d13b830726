import {useVehicleList} from '../../components/mapScreen/useVehicleList';
import {selectCollectableVehiclesList} from '../../rdx/collection/selectors';

export const useCollectableVehicleList = () => useVehicleList(selectCollectableVehiclesList);
