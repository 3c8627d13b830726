import {createAction} from '../helpers/actions';

export const removeSelectedSpotAction = createAction('@deploy/REMOVE_SELECTED_SPOT');
