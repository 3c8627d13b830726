import {useDispatch, useSelector} from 'react-redux';

import {resetRebalanceTaskFailConditionAction} from '../../rdx/rebalance/actions';
import {
  selectRebalanceTaskFailConditionsVehicleUuid,
  selectRebalanceTaskFailureReason,
} from '../../rdx/rebalance/selectors';
import {ErrorDialog} from '../dialogs/ErrorDialog';
import {useMainActions} from './useMainActions';

type IntlIdsByReason = Partial<Record<string, {title: string; message: string}>>;

/** Asks for confirmation before a deploy that would make the vehicle's rebalance task fail. */
export function RebalanceErrorDialog() {
  const dispatch = useDispatch();
  const {deploy} = useMainActions();
  const reason = useSelector(selectRebalanceTaskFailureReason);
  const uuid = useSelector(selectRebalanceTaskFailConditionsVehicleUuid);
  if (!reason) return null;

  const reset = () => dispatch(resetRebalanceTaskFailConditionAction());
  const deployAnyway = () => {
    reset();
    deploy(uuid);
  };
  // Undefined if the app has no messages for the server's reason. The dialog then shows a general title.
  const intlIds = ($tk.views.RebalanceErrorDialog as IntlIdsByReason)[reason];
  return (
    <ErrorDialog
      isVisible
      errorTitleIntl={intlIds?.title ?? $tk.errors.errorTitle}
      errorMessageIntl={intlIds?.message}
      primaryButtonIntl={$tk.global.continue}
      onPrimaryButtonPress={deployAnyway}
      buttonIntl={$tk.actions.back}
      onDialogButtonPress={reset}
    />
  );
}
