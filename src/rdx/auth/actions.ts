import {createAction} from '../helpers/actions';

export const logoutAction = createAction('@auth/LOGOUT');
