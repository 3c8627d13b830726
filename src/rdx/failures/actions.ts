import {createAction} from '../helpers/actions';

export interface Failure {
  /** Message ID of the dialog title. The title names the action that failed. */
  titleIntlId: string;
  /** Names of the affected items, for example vehicle codes. */
  names: string[];
  error: Error;
}

/**
 * Shows a failure in a dialog on whatever screen is open. Use this if the worker may have left the screen that sent the
 * request.
 */
export const showFailureAction = createAction<Failure>('@failures/TELL');
export const dismissFailureAction = createAction('@failures/DISMISS');
/**
 * Reloads the data that a failed request may have changed (see `registerReloadActions`). Dispatched when the worker
 * dismisses the error in a `DismissibleErrorDialog` or in a dialog of `useErrorDialog`. Other error dialogs have to
 * dispatch it themselves. Payload: the error.
 */
export const errorDismissedAction = createAction<object>('@failures/ERROR_DISMISSED');
