import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {
  clearVehicleTriageFetchStateAction,
  clearVehicleTriageStartStateAction,
} from '../../../rdx/service/triage/actions';
import {selectVehicleTriageFetchError, selectVehicleTriageStartError} from '../../../rdx/service/triage/selectors';

/**
 * Shows triage errors. If loading fails, the worker can retry, because the repair card needs the triage to know whether
 * a repair complexity must be assigned before the vehicle can move to another state.
 */
export function RepairVehicleTriageErrorDialog({refresh}: {refresh: () => void}) {
  const dispatch = useDispatch();
  const fetchError = useSelector(selectVehicleTriageFetchError);
  const startError = useSelector(selectVehicleTriageStartError);
  return (
    <DismissibleErrorDialog
      error={fetchError ?? startError}
      primaryButtonIntl={fetchError && $tk.actions.tryAgain}
      onPrimaryButtonPress={refresh}
      onDismiss={() =>
        dispatch(fetchError ? clearVehicleTriageFetchStateAction() : clearVehicleTriageStartStateAction())
      }
    />
  );
}
