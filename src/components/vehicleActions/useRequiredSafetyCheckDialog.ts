import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useStore} from 'react-redux';

import {getErrorCode} from '../../rdx/api/ErrorResponse';
import type {RootState} from '../../rdx/rootState';
import {clearSafetyCheckState} from '../../rdx/safetyCheck/actions';
import {getSafetyCheckCompleteStatus} from '../../rdx/safetyCheck/selectors';
import {selectVehicleDetailsByUuid} from '../../rdx/vehicle/details/selectors';
import {useLatestRef} from '../../utils/hooks/useLatestRef';
import type {DisplayableError} from '../dialogs/errorTitleAndMessage';
import {useDialog} from '../dialogs/useDialog';
import {useFormattedError} from '../dialogs/useFormattedError';

interface RequiredSafetyCheckDialogOptions {
  error?: DisplayableError | null;
  attemptedVehicleUuid?: string | null;
  dismissError: () => void;
  shouldShowDialog: (code?: number) => boolean;
}

/**
 * Shows a dialog if the vehicle needs a safety check before the worker can continue. Its button opens the safety check.
 */
export function useRequiredSafetyCheckDialog({
  error,
  attemptedVehicleUuid,
  dismissError,
  shouldShowDialog,
}: RequiredSafetyCheckDialogOptions): void {
  const {show} = useDialog();
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const format = useFormattedError();
  const latest = useLatestRef({format, attemptedVehicleUuid, dismissError, shouldShowDialog});
  useEffect(() => {
    if (!error || !latest.current.shouldShowDialog(getErrorCode(error))) return;
    if (getSafetyCheckCompleteStatus(store.getState()).isSafetyCheckCompleted) {
      store.dispatch(clearSafetyCheckState());
      latest.current.dismissError();
      return;
    }
    const {formatErrorTitle, formatError} = latest.current.format;
    show({
      titleIntlId: formatErrorTitle(error),
      messageIntlId: formatError(error),
      primaryButtonIntl: $tk.views.VehicleCard.navigateToSafetyCheck,
      onPrimaryButtonPress: () => {
        const uuid = latest.current.attemptedVehicleUuid;
        const vehicleModel = selectVehicleDetailsByUuid(store.getState(), uuid)?.vehicle_model;
        latest.current.dismissError();
        if (uuid && vehicleModel) navigation.navigate('SafetyCheckScreen', {vehicleUuid: uuid, vehicleModel});
      },
      buttonIntl: $tk.actions.cancel,
      onButtonPress: () => latest.current.dismissError(),
    });
  }, [error, show, latest, store, navigation]);
}
