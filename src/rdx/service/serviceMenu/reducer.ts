import {setFocusedVehicleAction} from '../../helpers/focusedVehicle';
import {createReducer, on} from '../../helpers/reducers';
import {closeScooterServiceMenuAction, openScooterServiceMenuAction} from './actions';

export const initialState = {isScooterMenuOpen: false};

export const serviceMenuReducer = createReducer(initialState, [
  on(openScooterServiceMenuAction, () => ({isScooterMenuOpen: true})),
  // Also close the menu when another vehicle's card opens. Otherwise, the menu would cover that card.
  on([closeScooterServiceMenuAction, setFocusedVehicleAction], () => ({
    isScooterMenuOpen: false,
  })),
]);
