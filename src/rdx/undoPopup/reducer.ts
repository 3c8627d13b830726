import {createReducer, on} from '../helpers/reducers';
import {hideUndoPopupAction, showUndoPopupAction} from './actions';

export interface UndoPopupSlice {
  isUndoPopupVisible: boolean;
}

export const initialState: UndoPopupSlice = {isUndoPopupVisible: false};

export const undoPopupReducer = createReducer(initialState, [
  on(showUndoPopupAction, () => ({isUndoPopupVisible: true})),
  on(hideUndoPopupAction, () => initialState),
]);
