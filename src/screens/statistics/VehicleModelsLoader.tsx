import {useIsFocused} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {
  dismissStatisticsVehicleModelError,
  getStatisticsVehicleModelsAsync,
} from '../../rdx/statistics/charger/actions';
import {selectVehicleModelsError} from '../../rdx/statistics/charger/selectors';
import {useMount} from '../../utils/hooks/useMount';

/** Fetches the vehicle models for the filter, which is hidden without them. Shows an error if that fails. */
export function VehicleModelsLoader() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const error = useSelector(selectVehicleModelsError);
  useMount(() => {
    dispatch(getStatisticsVehicleModelsAsync.request());
  });
  return (
    <DismissibleErrorDialog
      error={isFocused ? error : null}
      onDismiss={() => dispatch(dismissStatisticsVehicleModelError())}
    />
  );
}
