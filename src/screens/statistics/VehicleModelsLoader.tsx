import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {
  dismissStatisticsVehicleModelError,
  getStatisticsVehicleModelsAsync,
} from '../../rdx/statistics/charger/actions';
import {selectVehicleModelsError} from '../../rdx/statistics/charger/selectors';
import {useMount} from '../../utils/hooks/useMount';

/**
 * Fetches the options for the vehicle model filter, which stays hidden until they have loaded. Shows an error if the
 * request fails.
 */
export function VehicleModelsLoader() {
  const dispatch = useDispatch();
  const error = useSelector(selectVehicleModelsError);
  useMount(() => {
    dispatch(getStatisticsVehicleModelsAsync.request());
  });
  return <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissStatisticsVehicleModelError())} />;
}
