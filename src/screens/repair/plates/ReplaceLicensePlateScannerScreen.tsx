import {type RouteProp, useIsFocused, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {LicensePlateReplaceModal} from '../../../components/licensePlate/LicensePlateReplaceModal';
import {LicensePlateScannerLayout} from '../../../components/licensePlate/LicensePlateScannerLayout';
import {
  parseLicensePlateAsyncAction,
  replaceLicensePlateAsyncAction,
  resetParseLicensePlateStateAction,
  resetReplaceLicensePlateStateAction,
} from '../../../rdx/service/licensePlate/actions';
import {
  getIsParseLicensePlateInProgress,
  getIsReplaceLicensePlateInProgress,
  getIsReplaceLicensePlateSuccessful,
  getParseLicensePlateError,
  getParseLicensePlateResult,
  getReplaceLicensePlateError,
} from '../../../rdx/service/licensePlate/selectors';
import {useMountAndUnmount} from '../../../utils/hooks/useMountAndUnmount';

/** Lets the mechanic scan a new license plate for the vehicle under repair. */
export function ReplaceLicensePlateScannerScreen() {
  const navigation = useNavigation();
  const {vehicleUuid, licensePlate} = useRoute<RouteProp<AppParamList, 'ReplaceLicensePlateScannerScreen'>>().params;
  const dispatch = useDispatch();
  const isParsing = useSelector(getIsParseLicensePlateInProgress);
  const isReplacing = useSelector(getIsReplaceLicensePlateInProgress);
  const isReplaced = useSelector(getIsReplaceLicensePlateSuccessful);
  const nextPlate = useSelector(getParseLicensePlateResult)?.licence_plate;
  const parseError = useSelector(getParseLicensePlateError);
  const replaceError = useSelector(getReplaceLicensePlateError);
  const isFocused = useIsFocused();

  const resetParse = () => void dispatch(resetParseLicensePlateStateAction());
  const resetReplace = () => void dispatch(resetReplaceLicensePlateStateAction());
  useMountAndUnmount(() => {
    resetParse();
    resetReplace();
  });
  useEffect(() => {
    if (isReplaced && isFocused) navigation.goBack();
  }, [isReplaced, isFocused, navigation]);

  const replace = () => {
    if (!nextPlate || isReplacing || isReplaced) return;
    dispatch(replaceLicensePlateAsyncAction.request({licence_plate: nextPlate, vehicle_uuid: vehicleUuid}));
  };
  return (
    <LicensePlateScannerLayout
      isBusy={isParsing || isReplacing}
      isAwaitingConfirmation={Boolean(nextPlate)}
      onDataReceive={text =>
        dispatch(parseLicensePlateAsyncAction.request({licence_plate: text, vehicle_uuid: vehicleUuid}))
      }
      parseError={{error: parseError, onDismiss: resetParse}}
      replaceError={{error: replaceError, onDismiss: resetReplace}}
    >
      <LicensePlateReplaceModal
        isVisible={Boolean(nextPlate)}
        vehicleUuid={vehicleUuid}
        licensePlate={licensePlate}
        nextLicensePlate={nextPlate}
        onConfirmPress={replace}
        onCancelPress={resetParse}
      />
    </LicensePlateScannerLayout>
  );
}
