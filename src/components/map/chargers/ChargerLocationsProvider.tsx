import {useFocusEffect} from '@react-navigation/native';
import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {
  chargerLocationsDismissError,
  chargerLocationsPollingStart,
  chargerLocationsPollingStop,
} from '../../../rdx/chargers/actions';
import {selectChargerPositionsError} from '../../../rdx/chargers/selectors';
import {useCityNotFoundErrorDialog} from '../../dialogs/useCityNotFoundErrorDialog';

/** Polls the positions of the worker's colleagues while its screen is focused. */
export function ChargerLocationsProvider() {
  const dispatch = useDispatch();
  const error = useSelector(selectChargerPositionsError);
  useFocusEffect(
    useCallback(() => {
      dispatch(chargerLocationsPollingStart());
      return () => {
        dispatch(chargerLocationsPollingStop());
      };
    }, [dispatch]),
  );
  const dismissError = useCallback(() => {
    dispatch(chargerLocationsDismissError());
  }, [dispatch]);
  useCityNotFoundErrorDialog({error, dismissError});
  return null;
}
