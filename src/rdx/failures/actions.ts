import {createAction} from '../helpers/actions';

export interface Failure {
  /** Message ID of the dialog title, which names the failed action. */
  titleIntlId: string;
  /** Names of the affected items, for example vehicle codes. */
  names: string[];
  error: Error;
}

/**
 * Shows a failure in a dialog on whatever screen is open. Use this if the screen that sent the request may be closed.
 */
export const showFailureAction = createAction<Failure>('@failures/TELL');
export const dismissFailureAction = createAction('@failures/DISMISS');
/** Dispatched when the worker dismisses any error dialog. */
export const errorDismissedAction = createAction<object>('@failures/ERROR_DISMISSED');
