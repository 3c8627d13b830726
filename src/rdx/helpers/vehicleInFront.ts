import type {Reducer} from 'redux';

import type {RootState} from '../rootState';
import {createAction} from './actions';
import {isLateOutcome} from './lateOutcome';

/** Code of the vehicle, or id of the battery, whose card is open; null where there is none. */
export type VehicleInFront = string | null;

/** The worker has gone on to another vehicle. */
export const setVehicleInFrontAction = createAction<VehicleInFront>('@vehicle/SET_IN_FRONT');

/** Undefined before the app has shown a screen. */
export const selectVehicleInFront = (state: RootState): VehicleInFront | undefined => state.vehicle?.inFront?.code;

interface PerVehicle<State> {
  /** `shown` is the vehicle that the slice itself is about. */
  others?: {shown: string; states: Record<string, State>};
}

/** Keeps a state for each vehicle, and shows that of the one in front: no card tells what happens to another. */
export function forVehicleInFront<State extends object>(reducer: Reducer<State>): Reducer<State> {
  const begin = () => reducer(undefined, {type: '@vehicle/BEGIN'});
  return (state: (State & PerVehicle<State>) | undefined = begin(), action) => {
    const {others} = state;
    if (setVehicleInFrontAction.match(action)) {
      const shown = String(action.payload);
      if (shown === others?.shown) return state;
      const {others: _, ...left} = state;
      const {[shown]: own = begin(), ...rest} = others?.states ?? {};
      return {...own, others: {shown, states: others ? {...rest, [others.shown]: left as State} : rest}};
    }
    const late = isLateOutcome(action) ? action.late : {};
    const update = (own = begin()) => {
      const next = reducer(own, action);
      return late.isTold && next !== own ? begin() : next;
    };
    const vehicle = 'vehicle' in late ? String(late.vehicle) : undefined;
    if (others && vehicle !== undefined && vehicle !== others.shown) {
      return {...state, others: {...others, states: {...others.states, [vehicle]: update(others.states[vehicle])}}};
    }
    const next = update(state);
    return next === state || !others ? next : {...next, others};
  };
}
