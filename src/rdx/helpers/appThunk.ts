import type {UnknownAction} from 'redux';
import type {ThunkAction, ThunkDispatch} from 'redux-thunk';

import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import type {RootState} from '../rootState';

/** An action that the store runs, with the dispatcher, a reader of the state and the API. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, RentalChargerApiClient, UnknownAction>;

/** `useDispatch<FunctionActionDispatch>()` takes function actions too. */
export type AppThunkDispatch = ThunkDispatch<RootState, RentalChargerApiClient, UnknownAction>;
