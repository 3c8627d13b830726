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

interface UnfocusedVehicleStates<State> {
  /** States of the vehicles that aren't focused. The state of `currentVehicle` is in the slice itself. */
  others?: {currentVehicle: string; states: Record<string, State>};
}

/**
 * Keeps a separate state for each vehicle. The slice itself contains the state of the focused vehicle, so that a card
 * never shows the progress or errors of another vehicle.
 */
export function keepStatePerVehicle<State extends object>(reducer: Reducer<State>): Reducer<State> {
  const createInitialState = () => reducer(undefined, {type: '@vehicle/BEGIN'});
  return (state: (State & UnfocusedVehicleStates<State>) | undefined = createInitialState(), action) => {
    const {others} = state;
    if (setFocusedVehicleAction.match(action)) {
      const currentVehicle = String(action.payload);
      if (currentVehicle === others?.currentVehicle) return state;
      const {others: _, ...left} = state;
      const {[currentVehicle]: own = createInitialState(), ...rest} = others?.states ?? {};
      return {
        ...own,
        others: {currentVehicle, states: others ? {...rest, [others.currentVehicle]: left as State} : rest},
      };
    }
    const late = isLateResponseAction(action) ? action.late : {};
    const update = (own = createInitialState()) => {
      const next = reducer(own, action);
      return late.isShownElsewhere && next !== own ? createInitialState() : next;
    };
    const vehicle = 'vehicle' in late ? String(late.vehicle) : undefined;
    if (others && vehicle !== undefined && vehicle !== others.currentVehicle) {
      return {...state, others: {...others, states: {...others.states, [vehicle]: update(others.states[vehicle])}}};
    }
    const next = update(state);
    return next === state || !others ? next : {...next, others};
  };
}
