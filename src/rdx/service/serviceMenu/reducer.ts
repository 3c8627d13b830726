import type {ActionCreator} from '../../helpers/actions';
import {setFocusedVehicleAction} from '../../helpers/focusedVehicle';
import {createReducer, on} from '../../helpers/reducers';
import {closeScooterServiceMenuAction, openScooterServiceMenuAction} from './actions';

export const initialState = {isScooterMenuOpen: false};

export const serviceMenuReducer = createReducer(initialState, [
  on(openScooterServiceMenuAction, () => ({isScooterMenuOpen: true})),
  // Left open, it would lie over the next vehicle's card.
  on([closeScooterServiceMenuAction, setFocusedVehicleAction] as ActionCreator<unknown>[], () => ({
    isScooterMenuOpen: false,
  })),
]);
