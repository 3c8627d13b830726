import {useDispatch, useSelector} from 'react-redux';

import {getErrorCode, isAreaNotServicedCode} from '../../rdx/api/ErrorResponse';
import type {RootState} from '../../rdx/rootState';
import {getVehicleStateForRepairDismissErrorAction} from '../../rdx/service/vehicleAndReports/actions';
import {selectReportedVehicle, selectVehicleRecordErrorToShow} from '../../rdx/service/vehicleAndReports/selectors';
import {selectIsUUIDTheSameAsSelected} from '../../rdx/vehicle/selectors';
import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';

/** Shows an error on a map if the workshop's record of a vehicle failed to load. */
export function VehicleRecordErrorDialog() {
  const dispatch = useDispatch();
  const error = useSelector((state: RootState) => {
    const reported = selectReportedVehicle(state);
    // If the record belongs to another vehicle, the error comes from a repair screen that the worker has already left.
    // Ignore it.
    const isFromElsewhere = reported?.uuid && !selectIsUUIDTheSameAsSelected(state, reported.uuid);
    return isFromElsewhere ? undefined : selectVehicleRecordErrorToShow(state);
  });
  const isNotServiced = isAreaNotServicedCode(getErrorCode(error));
  return (
    <DismissibleErrorDialog
      error={error}
      defaultTitleIntlId={
        isNotServiced ? $tk.overlayMessages.areaNotServiced.title : $tk.views.CollectionMapScreen.errorTitle
      }
      onDismiss={() => dispatch(getVehicleStateForRepairDismissErrorAction())}
    />
  );
}
