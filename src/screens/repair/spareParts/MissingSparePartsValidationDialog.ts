import type {DisplayableError} from '../../../components/dialogs/errorTitleAndMessage';
import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';

interface MissingSparePartsValidationDialogProps {
  validationError?: DisplayableError | null;
  onContinue: () => void;
}

/** Warns that spare parts reported as missing are in stock. The worker can report them anyway. */
export function MissingSparePartsValidationDialog({
  validationError,
  onContinue,
}: MissingSparePartsValidationDialogProps) {
  useStoredErrorDialog(validationError, {
    primaryButtonIntl: $tk.actions.continueAnyway,
    onPrimaryButtonPress: onContinue,
  });
  return null;
}
