import {filter, map} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {getUserProfileAsyncAction} from '../profile/actions';
import {getAvailableCities} from '../profile/selectors';
import {setActiveCityAction} from './actions';
import {getSelectedActiveCity} from './selectors';

/**
 * When the profile has loaded, resets the selected city if the profile doesn't contain it. Also dispatches the reset if
 * no city is selected.
 */
const normalizeSelectedActiveCity: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getUserProfileAsyncAction.success),
    filter(() => !getAvailableCities(state$.value).some(({id}) => id === getSelectedActiveCity(state$.value))),
    map(() => setActiveCityAction(null)),
  );

export const activeCityEpic = normalizeSelectedActiveCity;
