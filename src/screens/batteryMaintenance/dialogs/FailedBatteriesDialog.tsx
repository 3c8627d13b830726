import {useIntl} from 'react-intl';
import {useDispatch} from 'react-redux';

import {ErrorDialog} from '../../../components/dialogs/ErrorDialog';
import type {BatteryToChange, FailedBattery} from '../../../gen/didodoVazaz/records/Battery';
import {errorDismissedAction} from '../../../rdx/failures/actions';

interface FailedBatteriesDialogProps {
  /** All batteries in the request, including those that were updated. */
  batteries: BatteryToChange[];
  failedBatteries: FailedBattery[];
}

/** Shows which batteries the server didn't update. */
export function FailedBatteriesDialog({batteries, failedBatteries}: FailedBatteriesDialogProps) {
  const dispatch = useDispatch();
  const {formatMessage} = useIntl();
  const isSingle = batteries.length === 1;
  const intlIds = isSingle
    ? $tk.views.BatteryInventoryFailedBatteryDialog
    : $tk.views.BatteryInventoryFailedBatteriesDialog;
  const message = isSingle
    ? failedBatteries[0]?.error_message
    : failedBatteries.map(({battery_id, error_message}) => `${battery_id} - ${error_message}`).join(', \n');
  return (
    <ErrorDialog
      isVisible
      errorTitleIntl={intlIds.title}
      errorMessage={formatMessage(
        {id: intlIds.message},
        {failedCount: failedBatteries.length, totalCount: batteries.length, message},
      )}
      buttonIntl={$tk.actions.dismiss}
      onDialogButtonPress={() => dispatch(errorDismissedAction(failedBatteries))}
    />
  );
}
