import {createReducer, on} from '../helpers/reducers';
import {toggleBugButtonAction} from './actions';

interface BugReportButtonSlice {
  isBugButtonVisible: boolean;
}

export const bugButtonReducer = createReducer<BugReportButtonSlice>({isBugButtonVisible: true}, [
  on(toggleBugButtonAction, ({isBugButtonVisible}) => ({isBugButtonVisible: !isBugButtonVisible})),
]);
