import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {
  clearVehicleTriageFetchStateAction,
  clearVehicleTriageStartStateAction,
} from '../../../rdx/service/triage/actions';
import {selectVehicleTriageFetchError, selectVehicleTriageStartError} from '../../../rdx/service/triage/selectors';

export function RepairVehicleTriageErrorDialog() {
  const dispatch = useDispatch();
  const fetchError = useSelector(selectVehicleTriageFetchError);
  const startError = useSelector(selectVehicleTriageStartError);
  return (
    <DismissibleErrorDialog
      error={fetchError ?? startError}
      onDismiss={() =>
        dispatch(fetchError ? clearVehicleTriageFetchStateAction() : clearVehicleTriageStartStateAction())
      }
    />
  );
}
