import {useNavigation} from '@react-navigation/native';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {isAnswerLost} from '../../../http/isAnswerLost';
import {isWrongStateError} from '../../../rdx/api/ErrorResponse';

interface SummaryErrorDialogProps {
  error: Error | null;
  onDismiss: () => void;
}

/** Leads back to the card when the repair may be over already: the card loads what is true. */
export function SummaryErrorDialog({error, onDismiss}: SummaryErrorDialogProps) {
  const navigation = useNavigation();
  const dismiss = () => {
    onDismiss();
    if (isAnswerLost(error) || isWrongStateError(error)) navigation.goBack();
  };
  return <DismissibleErrorDialog error={error} onDismiss={dismiss} />;
}
