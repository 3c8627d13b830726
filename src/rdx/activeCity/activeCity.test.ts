import {runEpicMarbles} from '../helpers/runEpicMarbles';
import {getUserProfileAsyncAction} from '../profile/actions';
import {setActiveCityAction} from './actions';
import {activeCityEpic} from './epics';

it.each([
  [7, '', null],
  [8, 'r', 0],
  [0, 'r', null],
  [null, 'r', null],
])('resets the active city unless it is in the profile (active city: %s)', (selected, expected, reset) => {
  runEpicMarbles(({hot, run, expectObservable}) => {
    const state = {activeCity: {selected}, profile: {userProfile: {cities: [{id: 7, name: 'Riga'}]}}} as never;
    const actions$ = hot('p', {p: getUserProfileAsyncAction.success({} as never)});
    expectObservable(run(activeCityEpic, actions$, state)).toBe(expected, {r: setActiveCityAction(reset)});
  });
});
