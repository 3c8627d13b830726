import {useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {useStore} from 'react-redux';

import {setIsVehicleActionPendingAction} from '../../rdx/collection/collectVehicle/actions';
import type {RootState} from '../../rdx/rootState';
import {selectSelectedVehicleId} from '../../rdx/vehicle/selectors';

/**
 * Returns a function that waits for data that an action needs. It resolves to false if the action must not continue,
 * because the worker has left the screen or selected another vehicle. Pass false for `isAboutSelected` to ignore the
 * selection.
 */
export function useWaitForActionData() {
  const {dispatch, getState} = useStore<RootState>();
  const navigation = useNavigation();
  return useCallback(
    async (wait: () => Promise<unknown>, isAboutSelected = true): Promise<boolean> => {
      const selectedId = selectSelectedVehicleId(getState());
      dispatch(setIsVehicleActionPendingAction(true));
      await wait();
      dispatch(setIsVehicleActionPendingAction(false));
      const isSameSelected = selectSelectedVehicleId(getState()) === selectedId;
      return navigation.isFocused() && (isSameSelected || !isAboutSelected);
    },
    [dispatch, getState, navigation],
  );
}
