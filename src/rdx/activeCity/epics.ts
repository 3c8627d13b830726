import {filter, map} from 'rxjs';

import {type AppEpic, ofAction} from '../helpers/epics';
import {getUserProfileAsyncAction} from '../profile/actions';
import {getAvailableCities} from '../profile/selectors';
import {setActiveCityAction} from './actions';
import {getSelectedActiveCity} from './selectors';

/** Every profile without the active city ends the choice, also when there was none. */
const normalizeSelectedActiveCity: AppEpic = (action$, state$) =>
  action$.pipe(
    ofAction(getUserProfileAsyncAction.success),
    filter(() => !getAvailableCities(state$.value).some(({id}) => id === getSelectedActiveCity(state$.value))),
    map(() => setActiveCityAction(null)),
  );

export const activeCityEpic = normalizeSelectedActiveCity;
