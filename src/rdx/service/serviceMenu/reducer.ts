import {createReducer, on} from '../../helpers/reducers';
import {closeScooterServiceMenuAction, openScooterServiceMenuAction} from './actions';

export const initialState = {isScooterMenuOpen: false};

export const serviceMenuReducer = createReducer(initialState, [
  on(openScooterServiceMenuAction, () => ({isScooterMenuOpen: true})),
  on(closeScooterServiceMenuAction, () => ({isScooterMenuOpen: false})),
]);
