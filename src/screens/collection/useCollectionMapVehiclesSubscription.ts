import {useCallback} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {useFocusAndForegroundEffect} from '../../components/screen/useFocusAndForegroundEffect';
import {pollCollectableVehiclesStartAction, pollCollectableVehiclesStopAction} from '../../rdx/collection/actions';
import {toggleFiltersPanelAction} from '../../rdx/collection/filters/actions';
import {selectIsCollectedVehiclesListReadyToFetch} from '../../rdx/collection/selectors';
import {toggleMapSettingsPanelAction} from '../../rdx/map/actions';

/**
 * Polls the vehicles while the map is focused and the app is in the foreground. Also closes the map's panels when the
 * map loses focus.
 */
export function useCollectionMapVehiclesSubscription(): void {
  const dispatch = useDispatch();
  const isReady = useSelector(selectIsCollectedVehiclesListReadyToFetch);
  const onFocus = useCallback(() => {
    if (isReady) dispatch(pollCollectableVehiclesStartAction({startImmediately: true}));
  }, [dispatch, isReady]);
  const onBlur = useCallback(() => {
    dispatch(pollCollectableVehiclesStopAction());
    dispatch(toggleFiltersPanelAction(false));
    dispatch(toggleMapSettingsPanelAction(false));
  }, [dispatch]);
  useFocusAndForegroundEffect({onFocus, onBlur});
}
