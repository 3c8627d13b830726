import {useIntl} from 'react-intl';
import {useDispatch, useSelector} from 'react-redux';

import {dismissVehicleFailureAction} from '../../rdx/vehicle/actions';
import {selectVehicleFailure} from '../../rdx/vehicle/selectors';
import {useStoredErrorDialog} from '../dialogs/useStoredErrorDialog';

/** Tells above all screens what has failed after its own screen was left, and for which vehicle. */
export function VehicleFailureDialog() {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const failure = useSelector(selectVehicleFailure);
  useStoredErrorDialog(failure?.error, {
    titleIntlId: failure && `${formatMessage({id: failure.titleIntlId})} (${failure.vehicleUuid})`,
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => dispatch(dismissVehicleFailureAction()),
  });
  return null;
}
