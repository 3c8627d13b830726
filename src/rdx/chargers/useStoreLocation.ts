import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {selectPositionDataValueBySensorData} from '../position/selectors';
import {getUserProfileId, selectIsLocationAgreementAccepted} from '../profile/selectors';
import type {RootState} from '../rootState';
import {startPeriodicallyStoreLocation, stopPeriodicallyStoreLocation} from './actions';

/** Without a profile nobody has agreed to anything. */
const selectMayStoreLocation = (state: RootState) =>
  getUserProfileId(state) !== null && selectIsLocationAgreementAccepted(state);

/** Sends the worker's position, at once after every move. */
export function useStoreLocation(): void {
  const dispatch = useDispatch();
  const mayStoreLocation = useSelector(selectMayStoreLocation);
  const position = useSelector(selectPositionDataValueBySensorData);
  useEffect(() => {
    if (!mayStoreLocation || !position) return undefined;
    dispatch(startPeriodicallyStoreLocation());
    return () => {
      dispatch(stopPeriodicallyStoreLocation());
    };
  }, [dispatch, mayStoreLocation, position]);
}
