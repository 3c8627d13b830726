import {useNavigation} from '@react-navigation/native';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {isAnswerLost} from '../../../http/isAnswerLost';

interface SummaryErrorDialogProps {
  error: Error | null;
  onDismiss: () => void;
}

/** Leads back to the card when only the answer was lost: the repair may be over, and the card loads what is true. */
export function SummaryErrorDialog({error, onDismiss}: SummaryErrorDialogProps) {
  const navigation = useNavigation();
  const dismiss = () => {
    onDismiss();
    if (isAnswerLost(error)) navigation.goBack();
  };
  return <DismissibleErrorDialog error={error} onDismiss={dismiss} />;
}
