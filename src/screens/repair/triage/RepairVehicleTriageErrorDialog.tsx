import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {
  clearVehicleTriageFetchStateAction,
  clearVehicleTriageStartStateAction,
} from '../../../rdx/service/triage/actions';
import {selectVehicleTriageFetchError, selectVehicleTriageStartError} from '../../../rdx/service/triage/selectors';

/**
 * Shows triage errors. If loading fails, the worker can retry, because the card needs the triage to tell whether a
 * repair complexity must be assigned first.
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
