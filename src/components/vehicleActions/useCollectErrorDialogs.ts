import {useCallback, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {getErrorCode, isSafetyCheckRequiredForCollectionCode} from '../../rdx/api/ErrorResponse';
import {collectVehicleDismissErrorAction} from '../../rdx/collection/collectVehicle/actions';
import {getAttemptedCollectionUuid, selectCollectionError} from '../../rdx/collection/collectVehicle/selectors';
import {useErrorDialog} from '../dialogs/useErrorDialog';
import {useRequiredSafetyCheckDialog} from './useRequiredSafetyCheckDialog';

export function useCollectErrorDialogs(): void {
  const dispatch = useDispatch();
  const {showErrorDialog} = useErrorDialog();
  const error = useSelector(selectCollectionError);
  const attemptedVehicleUuid = useSelector(getAttemptedCollectionUuid);
  const dismissError = useCallback(() => dispatch(collectVehicleDismissErrorAction()), [dispatch]);

  useRequiredSafetyCheckDialog({
    error,
    attemptedVehicleUuid,
    dismissError,
    shouldShowDialog: isSafetyCheckRequiredForCollectionCode,
  });
  useEffect(() => {
    const code = getErrorCode(error);
    if (!error || isSafetyCheckRequiredForCollectionCode(code)) return;
    showErrorDialog(error, {buttonIntl: $tk.actions.dismiss, onButtonPress: dismissError});
  }, [error, showErrorDialog, dismissError]);
}
