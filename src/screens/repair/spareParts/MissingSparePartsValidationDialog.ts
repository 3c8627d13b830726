import type {DisplayableError} from '../../../components/dialogs/errorTitleAndMessage';
import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';

interface MissingSparePartsValidationDialogProps {
  validationError?: DisplayableError | null;
  onContinue: () => void;
  onBack: () => void;
}

/**
 * Warns that spare parts reported as missing are in stock, or that the stock couldn't be checked. The worker can report
 * them anyway, or go back and change the counts.
 */
export function MissingSparePartsValidationDialog({
  validationError,
  onContinue,
  onBack,
}: MissingSparePartsValidationDialogProps) {
  useStoredErrorDialog(validationError, {
    primaryButtonIntl: $tk.actions.continueAnyway,
    onPrimaryButtonPress: onContinue,
    buttonIntl: $tk.actions.back,
    onButtonPress: onBack,
  });
  return null;
}
