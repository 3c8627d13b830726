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
import {useLatest} from '../../../utils/hooks/useLatest';

/** Tells why a repair was neither paused nor ended: over the summary, or over the card when that was left before. */
export function useRepairExitErrorDialog(refresh: () => void): void {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const endError = useSelector(selectToCollectedV2Error);
  const pauseError = useSelector(selectPauseRepairError);
  const error = endError ?? pauseError;
  // Without the counts that were on their way the repair does not end, and the card tells of them.
  const isShownWithCounts = useSelector(
    (state: RootState) =>
      error !== null &&
      [selectLogAvailableSparePartError(state), selectLogMissingSparePartError(state)].includes(error),
  );
  const dismiss = useLatest(() =>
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
      // The repair may be over already. The card loads what is true, by itself when the worker comes back to it.
      if (navigation.isFocused()) refresh();
      else navigation.navigate('RepairCardScreen', undefined, {pop: true});
    },
  });
}
