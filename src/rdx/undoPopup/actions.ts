import {createAction} from '../helpers/actions';

export const showUndoPopupAction = createAction('@undo/SHOW_UNDO_POPUP');
export const hideUndoPopupAction = createAction('@undo/HIDE_UNDO_POPUP');
