import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {useUnsavedSparePartCounts} from '../../../components/spareParts/useUnsavedSparePartCounts';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectIsLogMissingSparePartInProgress,
  selectIsLogMissingSparePartSuccessful,
  selectIsLogMissingSparePartValidationInProgress,
  selectMissingSparePartsStatus,
  selectMissingSparePartsWithMissingCount,
  selectMissingSparePartValidationError,
  selectSparePartsMissingTotalCount,
} from '../../../rdx/service/spareParts/selectors';
import {sendToWaitingForServiceDismissErrorAction} from '../../../rdx/service/transitions/actions';
import {
  getIsSendToWaitingToServiceRequestLoading,
  getSendToWaitingForServiceErrorState,
} from '../../../rdx/service/transitions/selectors';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {BasicSparePartsScreen} from './BasicSparePartsScreen';
import {MissingSparePartsValidationDialog} from './MissingSparePartsValidationDialog';
import {useGoBackAfterSparePartLog} from './useGoBackAfterSparePartLog';
import {useRunAfterMoveToService} from './useRunAfterMoveToService';

const intlIds = $tk.views.MissingSparePartsScreen;

export function EditMissingSparePartsScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const {uuid, model} = useSelector(selectReportedVehicle) ?? {};
  const {isMissingSparePartsLoading, missingSparePartsError} = useSelector(selectMissingSparePartsStatus);
  const isLogging = useSelector(selectIsLogMissingSparePartInProgress);
  const isValidating = useSelector(selectIsLogMissingSparePartValidationInProgress);
  const isMoving = useSelector(getIsSendToWaitingToServiceRequestLoading);
  const moveError = useSelector(getSendToWaitingForServiceErrorState).error;
  const isLogged = useSelector(selectIsLogMissingSparePartSuccessful);
  const validationError = useSelector(selectMissingSparePartValidationError);
  const savedParts = useSelector(selectMissingSparePartsWithMissingCount);
  const savedTotal = useSelector(selectSparePartsMissingTotalCount);
  const {spareParts, items, difference, increase, decrease} = useUnsavedSparePartCounts(savedParts);
  const moveToServiceFirst = useRunAfterMoveToService();
  const setIsSubmitted = useGoBackAfterSparePartLog(isLogged);

  useEffect(() => {
    if (isFocused && model) dispatch(sparePartsActions.getMissingSparePartsList.request({vehicle_model: model}));
  }, [isFocused, model, dispatch]);
  // Reset the validation error when the worker leaves, because it applies only to the counts on this screen.
  useUnmount(() => dispatch(sparePartsActions.dismissMissingSparePartValidation()));

  const isBusy = isLogging || isValidating || isMoving;
  const submit = () => {
    if (!uuid || isBusy) return;
    moveToServiceFirst(() => {
      setIsSubmitted(true);
      dispatch(sparePartsActions.logMissingSparePartValidation.request({items, vehicle_uuid: uuid}));
    });
  };
  const continueAnyway = () => {
    if (!uuid) return;
    setIsSubmitted(true);
    dispatch(
      sparePartsActions.logMissingSparePart.request({items, vehicle_uuid: uuid, with_available_sp_validation: false}),
    );
    dispatch(sparePartsActions.dismissMissingSparePartValidation());
  };
  const total = savedTotal + difference;
  return (
    <BasicSparePartsScreen
      titleIntlId={intlIds.title}
      variant="missing"
      ignoreAvailableQuantity
      spareParts={spareParts}
      isLoading={isMissingSparePartsLoading}
      isBusy={isBusy}
      onIncrement={increase}
      onDecrement={decrease}
      submitButtonProps={{
        intlId: total > 0 ? intlIds.submit : $tk.actions.submit,
        intlValues: {count: total},
        disabled: items.length === 0 || isBusy,
        onPress: submit,
      }}
    >
      <MissingSparePartsValidationDialog
        validationError={validationError}
        onContinue={continueAnyway}
        onBack={() => dispatch(sparePartsActions.dismissMissingSparePartValidation())}
      />
      <DismissibleErrorDialog
        error={missingSparePartsError}
        onDismiss={() => {
          dispatch(sparePartsActions.dismissMissingSparePartsErrorAction());
          navigation.goBack();
        }}
      />
      <DismissibleErrorDialog
        error={moveError}
        onDismiss={() => dispatch(sendToWaitingForServiceDismissErrorAction())}
      />
    </BasicSparePartsScreen>
  );
}
