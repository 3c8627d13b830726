import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {
  clearVehicleTriageFetchStateAction,
  clearVehicleTriageStartStateAction,
} from '../../../rdx/service/triage/actions';
import {selectVehicleTriageFetchError, selectVehicleTriageStartError} from '../../../rdx/service/triage/selectors';

/** Before an answer the card does not know whether the difficulty must be told first, so that one can load it again. */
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
