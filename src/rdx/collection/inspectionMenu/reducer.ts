import {createReducer, on} from '../../helpers/reducers';
import {closeInspectionMenuAction, openInspectionMenuAction} from './actions';

export const initialState = {isInspectionMenuOpen: false};

export const inspectionMenuReducer = createReducer(initialState, [
  on(openInspectionMenuAction, () => ({isInspectionMenuOpen: true})),
  on(closeInspectionMenuAction, () => initialState),
]);
