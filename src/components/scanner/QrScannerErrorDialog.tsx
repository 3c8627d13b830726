import {useContext} from 'react';

import {ErrorDialog} from '../dialogs/ErrorDialog';
import {QrScannerContext} from './QrScannerContext';

export function QrScannerErrorDialog() {
  const {isErrorVisible, toggleErrorVisibility} = useContext(QrScannerContext);
  return (
    <ErrorDialog
      isVisible={isErrorVisible}
      errorTitleIntl={$tk.errors.errorTitle}
      errorMessageIntl={$tk.errors.QR_SCANNER_INCORRECT_CODE}
      buttonIntl={$tk.actions.dismiss}
      onDialogButtonPress={toggleErrorVisibility}
    />
  );
}
