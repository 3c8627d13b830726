import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {isAnswerLost} from '../../../http/isAnswerLost';
import {isWrongStateError} from '../../../rdx/api/ErrorResponse';
import type {RootState} from '../../../rdx/rootState';
import {
  selectLogAvailableSparePartError,
  selectLogMissingSparePartError,
} from '../../../rdx/service/spareParts/selectors';
import {useLatest} from '../../../utils/hooks/useLatest';

interface SummaryErrorDialogProps {
  error: Error | null;
  onDismiss: () => void;
}

/** Leads back to the card when the repair may be over already: the card loads what is true. */
export function SummaryErrorDialog({error, onDismiss}: SummaryErrorDialogProps) {
  const navigation = useNavigation();
  // Without the counts that were on their way the repair does not end, and the card beneath tells of them.
  const isToldByCard = useSelector(
    (state: RootState) =>
      error !== null &&
      [selectLogAvailableSparePartError(state), selectLogMissingSparePartError(state)].includes(error),
  );
  const dismissLatest = useLatest(onDismiss);
  useEffect(() => {
    if (isToldByCard) dismissLatest.current();
  }, [isToldByCard, dismissLatest]);
  const dismiss = () => {
    onDismiss();
    if (isAnswerLost(error) || isWrongStateError(error)) navigation.goBack();
  };
  return <DismissibleErrorDialog error={isToldByCard ? null : error} onDismiss={dismiss} />;
}
