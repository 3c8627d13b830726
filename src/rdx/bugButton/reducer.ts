import {createReducer, on} from '../helpers/reducers';
import {toggleBugButtonAction} from './actions';

interface BugButtonState {
  isBugButtonVisible: boolean;
}

export const bugButtonReducer = createReducer<BugButtonState>({isBugButtonVisible: true}, [
  on(toggleBugButtonAction, ({isBugButtonVisible}) => ({isBugButtonVisible: !isBugButtonVisible})),
]);
