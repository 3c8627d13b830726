import type {DisplayableError} from '../../../components/dialogs/errorTitleAndMessage';
import {useStoredErrorDialog} from '../../../components/dialogs/useStoredErrorDialog';

interface MissingSparePartsValidationDialogProps {
  validationError?: DisplayableError | null;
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
