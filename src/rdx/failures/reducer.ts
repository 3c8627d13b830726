import {createReducer, on} from '../helpers/reducers';
import {dismissFailureAction, type Failure, showFailureAction} from './actions';

/** Queue of failures. Their dialogs are shown one after another. */
export const failuresReducer = createReducer<Failure[]>(
  [],
  [
    on(showFailureAction, (failures, failure) => [...failures, failure]),
    on(dismissFailureAction, ([_first, ...others]) => others),
  ],
);
