import type {Reducer} from 'redux';

import type {RootState} from '../rootState';
import {createAction} from './actions';
import {isLateResponseAction} from './lateResponseAction';

/** Vehicle code or battery ID of the open card. Null if no card is open. */
export type FocusedVehicleCode = string | null;

/** Dispatched when a card opens for another vehicle or battery, or when the card closes. */
export const setFocusedVehicleAction = createAction<FocusedVehicleCode>('@vehicle/SET_IN_FRONT');

/** Undefined until the app has shown its first screen. */
export const selectFocusedVehicleCode = (state: RootState): FocusedVehicleCode | undefined =>
  state.vehicle?.focusedVehicle?.code;

interface VehicleStates<State> {
  focusedVehicle?: string;
  /** States of all vehicles. The other fields of the slice are a copy of the focused vehicle's state. */
  stateByVehicle?: Partial<Record<string, State>>;
}

/** Keeps a separate state for each vehicle, so that a card never shows the progress or errors of another vehicle. */
export function keepStatePerVehicle<State extends object>(reducer: Reducer<State>): Reducer<State> {
  const initialState = reducer(undefined, {type: '@vehicle/BEGIN'});

  return (slice: (State & VehicleStates<State>) | undefined = initialState, action) => {
    const {focusedVehicle, stateByVehicle = {}} = slice;
    if (setFocusedVehicleAction.match(action)) {
      const vehicle = String(action.payload);
      if (vehicle === focusedVehicle) return slice;
      return {...(stateByVehicle[vehicle] ?? initialState), focusedVehicle: vehicle, stateByVehicle};
    }
    // The app hasn't shown its first screen yet, so there's only one state.
    if (focusedVehicle === undefined) return reducer(slice, action);

    const late = isLateResponseAction(action) ? action.late : {};
    const vehicle = 'vehicle' in late ? String(late.vehicle) : focusedVehicle;
    const state = stateByVehicle[vehicle] ?? initialState;
    const next = reducer(state, action);
    if (next === state) return slice;
    const nextStates = {...stateByVehicle, [vehicle]: late.isShownElsewhere ? initialState : next};
    return {...(nextStates[focusedVehicle] ?? initialState), focusedVehicle, stateByVehicle: nextStates};
  };
}
