import {useDispatch, useSelector} from 'react-redux';

import {getErrorCode, isAreaNotServicedCode} from '../../rdx/api/ErrorResponse';
import {getVehicleStateForRepairDismissErrorAction} from '../../rdx/service/vehicleAndReports/actions';
import {getVehicleStateRequestErrorState} from '../../rdx/service/vehicleAndReports/selectors';
import {DismissibleErrorDialog} from '../dialogs/DismissibleErrorDialog';

/** Tells on a map that the workshop's view of a vehicle did not load. */
export function VehicleStateErrorDialog() {
  const dispatch = useDispatch();
  const {error} = useSelector(getVehicleStateRequestErrorState);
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
