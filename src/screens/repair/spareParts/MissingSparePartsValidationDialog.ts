import type {ReadableError} from '../../../components/dialogs/getErrorTexts';
import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';

interface MissingSparePartsValidationDialogProps {
  validationError?: ReadableError | null;
  onContinue: () => void;
}

/** Tells that parts lie in stock; the worker may report them missing all the same. */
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
