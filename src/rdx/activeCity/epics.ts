import {filter, map} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {getUserProfileAsyncAction} from '../profile/actions';
import {getAvailableCities} from '../profile/selectors';
import {setActiveCityAction} from './actions';
import {getSelectedActiveCity} from './selectors';

/** Resets the selected city unless the loaded profile contains it. Also resets if no city was selected. */
const normalizeSelectedActiveCity: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getUserProfileAsyncAction.success),
    filter(() => !getAvailableCities(state$.value).some(({id}) => id === getSelectedActiveCity(state$.value))),
    map(() => setActiveCityAction(null)),
  );

export const activeCityEpic = normalizeSelectedActiveCity;
