import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {SessionSelectors} from '../../session/SessionSelectors';
import {selectIsAppDisabled} from '../appState/selectors';
import {selectPositionDataValueBySensorData} from '../position/selectors';
import {getUserProfileId, selectIsLocationAgreementAccepted} from '../profile/selectors';
import type {RootState} from '../rootState';
import {startPeriodicallyStoreLocation, stopPeriodicallyStoreLocation} from './actions';

/** Without a profile nobody has agreed to anything. It may outlive its session. */
const selectCanStoreLocation = (state: RootState) =>
  !selectIsAppDisabled(state) &&
  SessionSelectors.selectIsUserLoggedIn(state) &&
  getUserProfileId(state) !== null &&
  selectIsLocationAgreementAccepted(state);

/** Sends the worker's position, at once after every move. */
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
