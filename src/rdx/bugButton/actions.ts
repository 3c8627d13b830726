import {createAction} from '../helpers/actions';

export const toggleBugButtonAction = createAction('@charger/TOGGLE_BUG_BUTTON');
