import type {UnknownAction} from 'redux';
import type {ThunkAction, ThunkDispatch} from 'redux-thunk';

import type {RentalChargerApiClient} from '../api/RentalChargerApiClient';
import type {RootState} from '../rootState';

/** Thunk action. Receives `dispatch`, `getState` and the API client. */
export type AppThunk<Result = void> = ThunkAction<Result, RootState, RentalChargerApiClient, UnknownAction>;

/** Use `useDispatch<AppThunkDispatch>()` to dispatch thunks. */
export type AppThunkDispatch = ThunkDispatch<RootState, RentalChargerApiClient, UnknownAction>;
