import type {Reducer, UnknownAction} from 'redux';

import type {RootState} from '../rootState';
import {createAction} from './actions';

/** Code of the vehicle, or id of the battery, whose card is open; null where there is none. */
export type VehicleInFront = string | null;

/** The worker has gone on to another vehicle. */
export const setVehicleInFrontAction = createAction<VehicleInFront>('@vehicle/SET_IN_FRONT');

/** Undefined before the app has shown a screen. */
export const selectVehicleInFront = (state: RootState): VehicleInFront | undefined => state.vehicle?.inFront?.code;

/** An outcome for a vehicle that is no longer in front. */
export interface LateOutcome extends UnknownAction {
  lateFor: VehicleInFront | undefined;
  /** The worker hears of it elsewhere, so the vehicle's card need not tell it again. */
  isTold: boolean;
}

const isLate = (action: UnknownAction): action is LateOutcome => 'lateFor' in action;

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
    const update = (own: State | undefined) => (isLate(action) && action.isTold ? begin() : reducer(own, action));
    const late = isLate(action) ? String(action.lateFor) : undefined;
    if (others && late !== undefined && late !== others.shown) {
      return {...state, others: {...others, states: {...others.states, [late]: update(others.states[late])}}};
    }
    const next = update(state);
    return next === state || !others ? next : {...next, others};
  };
}
