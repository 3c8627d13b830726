import {useDispatch, useSelector} from 'react-redux';

import {getErrorCode, isAreaNotServicedCode} from '../../rdx/api/ErrorResponse';
import type {RootState} from '../../rdx/rootState';
import {getVehicleStateForRepairDismissErrorAction} from '../../rdx/service/vehicleAndReports/actions';
import {selectReportedVehicle, selectVehicleRecordErrorToShow} from '../../rdx/service/vehicleAndReports/selectors';
import {selectIsUUIDTheSameAsSelected} from '../../rdx/vehicle/selectors';
import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';

/** Tells on a map that the workshop's view of a vehicle did not load. */
export function VehicleStateErrorDialog() {
  const dispatch = useDispatch();
  const error = useSelector((state: RootState) => {
    const reported = selectReportedVehicle(state);
    // A repair card that was left may still load its vehicle.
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
