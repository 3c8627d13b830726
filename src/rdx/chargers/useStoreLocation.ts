import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {SessionSelectors} from '../../session/SessionSelectors';
import {selectIsAppDisabled} from '../appState/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import {getUserProfileId, selectIsLocationAgreementAccepted} from '../profile/selectors';
import type {RootState} from '../rootState';
import {startPeriodicallyStoreLocation, stopPeriodicallyStoreLocation} from './actions';

/**
 * True if the worker is logged in and has agreed to location tracking, and the app isn't disabled. Check the login
 * separately, because the profile may still be in the store after the session has ended.
 */
const selectCanUploadLocation = (state: RootState) =>
  !selectIsAppDisabled(state) &&
  SessionSelectors.selectIsUserLoggedIn(state) &&
  getUserProfileId(state) !== null &&
  selectIsLocationAgreementAccepted(state);

/** Uploads the worker's position at regular intervals, and immediately whenever it changes. */
export function useStoreLocation(): void {
  const dispatch = useDispatch();
  const canStoreLocation = useSelector(selectCanUploadLocation);
  const position = useSelector(selectPositionDataValueBySensorData);
  useEffect(() => {
    if (!canStoreLocation || !position) return undefined;
    dispatch(startPeriodicallyStoreLocation());
    return () => {
      dispatch(stopPeriodicallyStoreLocation());
    };
  }, [dispatch, canStoreLocation, position]);
}
