import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {SessionSelectors} from '../../session/SessionSelectors';
import {selectIsAppDisabled} from '../appState/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import {getUserProfileId, selectIsLocationAgreementAccepted} from '../profile/selectors';
import type {RootState} from '../rootState';
import {startPeriodicallyStoreLocation, stopPeriodicallyStoreLocation} from './actions';

/**
 * The profile shows whether the worker has agreed to location tracking. Check the login as well, because the profile
 * may still be stored after the session has ended.
 */
const selectCanStoreLocation = (state: RootState) =>
  !selectIsAppDisabled(state) &&
  SessionSelectors.selectIsUserLoggedIn(state) &&
  getUserProfileId(state) !== null &&
  selectIsLocationAgreementAccepted(state);

/** Uploads the worker's position regularly, and immediately after every move. */
export function useStoreLocation(): void {
  const dispatch = useDispatch();
  const canStoreLocation = useSelector(selectCanStoreLocation);
  const position = useSelector(selectPositionDataValueBySensorData);
  useEffect(() => {
    if (!canStoreLocation || !position) return undefined;
    dispatch(startPeriodicallyStoreLocation());
    return () => {
      dispatch(stopPeriodicallyStoreLocation());
    };
  }, [dispatch, canStoreLocation, position]);
}
