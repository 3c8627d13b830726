import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../../components/screen/AppScreen';
import type {RootState} from '../../../rdx/rootState';
import {
  clearPutVehiclesOnHoldErrorAction,
  type PutOnHoldReason,
  putVehiclesOnHoldAsyncAction,
} from '../../../rdx/service/vehicleOnHold/actions';
import {
  selectScannedVehicles,
  vehicleOnHoldIsRequesting,
  vehicleOnHoldRequestError,
  vehicleOnHoldRequestFinished,
} from '../../../rdx/service/vehicleOnHold/selectors';
import {PutOnHoldReasonForm} from './PutOnHoldReasonForm';

export function PutOnHoldSpecifyReasonScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const error = useSelector(vehicleOnHoldRequestError);
  const isFinished = useSelector(vehicleOnHoldRequestFinished);
  useEffect(() => {
    if (isFinished && isFocused) navigation.goBack();
  }, [isFinished, isFocused, navigation]);
  const submit = (reason: PutOnHoldReason) => {
    const state = store.getState();
    // Read the latest state from the store. A second press can come before the next render, and it must not send the
    // request again.
    if (vehicleOnHoldIsRequesting(state) || vehicleOnHoldRequestFinished(state)) return;
    const vehicle_uuids = selectScannedVehicles(state).map(({uuid}) => uuid);
    dispatch(putVehiclesOnHoldAsyncAction.request({vehicle_uuids, reason}));
  };
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.PutOnHoldSpecifyReasonScreen.title}>
      <PutOnHoldReasonForm onSubmit={submit} />
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearPutVehiclesOnHoldErrorAction())} />
    </AppScreen>
  );
}
