import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';
import {isResponseLost} from '../../../http/isResponseLost';
import {isWrongStateError} from '../../../rdx/api/ErrorResponse';
import type {RootState} from '../../../rdx/rootState';
import {
  selectLogAvailableSparePartError,
  selectLogMissingSparePartError,
} from '../../../rdx/service/spareParts/selectors';
import {dismissPauseRepairStateAction, dismissToCollectedV2ErrorAction} from '../../../rdx/service/transitions/actions';
import {selectPauseRepairError, selectToCollectedV2Error} from '../../../rdx/service/transitions/selectors';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';

/**
 * Shows why a repair couldn't be paused or ended. The dialog appears on the summary, or on the card if the worker has
 * already left the summary.
 */
export function usePauseOrEndRepairErrorDialog(refresh: () => void): void {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const endError = useSelector(selectToCollectedV2Error);
  const pauseError = useSelector(selectPauseRepairError);
  const error = endError ?? pauseError;
  // If pending spare part counts can't be saved, ending the repair fails with the same error. The card already shows
  // that error, so don't show it again here.
  const isShownWithCounts = useSelector(
    (state: RootState) =>
      error !== null &&
      [selectLogAvailableSparePartError(state), selectLogMissingSparePartError(state)].includes(error),
  );
  const dismiss = useLatestRef(() =>
    dispatch(endError ? dismissToCollectedV2ErrorAction() : dismissPauseRepairStateAction()),
  );
  useEffect(() => {
    if (isShownWithCounts) dismiss.current();
  }, [isShownWithCounts, dismiss]);

  useStoredErrorDialog(isShownWithCounts ? null : error, {
    buttonIntl: $tk.actions.dismiss,
    onButtonPress: () => {
      dismiss.current();
      if (!isResponseLost(error) && !isWrongStateError(error)) return;
      // The repair may already be over. Refresh the card, or return to it, which refreshes it as well.
      if (navigation.isFocused()) refresh();
      else navigation.navigate('RepairCardScreen', undefined, {pop: true});
    },
  });
}
