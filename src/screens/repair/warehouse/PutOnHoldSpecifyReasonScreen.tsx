import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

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
import {useOneRequestAtATime} from '../../../utils/hooks/useOneRequestAtATime';
import {PutOnHoldReasonForm} from './PutOnHoldReasonForm';

const selectIsRequestingOrFinished = (state: RootState) =>
  vehicleOnHoldIsRequesting(state) || vehicleOnHoldRequestFinished(state);

export function PutOnHoldSpecifyReasonScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  const error = useSelector(vehicleOnHoldRequestError);
  const isFinished = useSelector(vehicleOnHoldRequestFinished);
  useEffect(() => {
    if (isFinished && isFocused) navigation.goBack();
  }, [isFinished, isFocused, navigation]);
  const submit = useOneRequestAtATime(selectIsRequestingOrFinished, (state, reason: PutOnHoldReason) => {
    const vehicle_uuids = selectScannedVehicles(state).map(({uuid}) => uuid);
    dispatch(putVehiclesOnHoldAsyncAction.request({vehicle_uuids, reason}));
  });
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.PutOnHoldSpecifyReasonScreen.title}>
      <PutOnHoldReasonForm onSubmit={submit} />
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearPutVehiclesOnHoldErrorAction())} />
    </AppScreen>
  );
}
