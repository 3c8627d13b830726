import {filter, map} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {getUserProfileAsyncAction} from '../profile/actions';
import {getAvailableCities} from '../profile/selectors';
import {setActiveCityAction} from './actions';
import {getSelectedActiveCity} from './selectors';

/**
 * When the profile has loaded, resets the selected city if the profile doesn't contain it. Also dispatches the action if
 * no city is selected, but then with null, because the configuration is up to date.
 */
const normalizeSelectedActiveCity: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getUserProfileAsyncAction.success),
    filter(() => !getAvailableCities(state$.value).some(({id}) => id === getSelectedActiveCity(state$.value))),
    map(() => setActiveCityAction(getSelectedActiveCity(state$.value) ? 0 : null)),
  );

export const activeCityEpic = normalizeSelectedActiveCity;
