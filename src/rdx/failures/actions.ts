import {createAction} from '../helpers/actions';

export interface Failure {
  /** Names the deed that has failed. */
  titleIntlId: string;
  /** What it was done to, such as the codes of vehicles. */
  names: string[];
  error: Error;
}

/** For what fails when no screen waits for it any more: the worker hears of it wherever they are. */
export const showFailureAction = createAction<Failure>('@failures/TELL');
export const dismissFailureAction = createAction('@failures/DISMISS');
/** Sent by every dialog that shows an error. */
export const errorDismissedAction = createAction<object>('@failures/ERROR_DISMISSED');
