import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../../components/screen/AppScreen';
import {
  clearPutVehiclesOnHoldErrorAction,
  type PutOnHoldReason,
  putVehiclesOnHoldAsyncAction,
} from '../../../rdx/service/vehicleOnHold/actions';
import {
  selectScannedVehicles,
  vehicleOnHoldRequestError,
  vehicleOnHoldRequestFinished,
} from '../../../rdx/service/vehicleOnHold/selectors';
import {PutOnHoldReasonForm} from './PutOnHoldReasonForm';

export function PutOnHoldSpecifyReasonScreen() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const dispatch = useDispatch();
  const vehicles = useSelector(selectScannedVehicles);
  const error = useSelector(vehicleOnHoldRequestError);
  const isFinished = useSelector(vehicleOnHoldRequestFinished);
  useEffect(() => {
    if (isFinished && isFocused) navigation.goBack();
  }, [isFinished, isFocused, navigation]);
  const submit = (reason: PutOnHoldReason) => {
    if (isFinished) return;
    dispatch(putVehiclesOnHoldAsyncAction.request({vehicle_uuids: vehicles.map(({uuid}) => uuid), reason}));
  };
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.PutOnHoldSpecifyReasonScreen.title}>
      <PutOnHoldReasonForm onSubmit={submit} />
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(clearPutVehiclesOnHoldErrorAction())} />
    </AppScreen>
  );
}
