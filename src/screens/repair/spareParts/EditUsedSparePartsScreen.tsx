import {useIsFocused, useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {useUnsavedSparePartCounts} from '../../../components/spareParts/useUnsavedSparePartCounts';
import {sparePartsActions} from '../../../rdx/service/spareParts/actions';
import {
  selectAreUsedSparePartCountsStale,
  selectAvailableSparePartsStatus,
  selectIsLogAvailableSparePartInProgress,
  selectIsLogAvailableSparePartSuccessful,
  selectIsOpenUsedSparePartsReportLoading,
  selectLogAvailableSparePartError,
  selectSparePartsUsageTotalCount,
  selectSparePartsWithUsage,
} from '../../../rdx/service/spareParts/selectors';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {BasicSparePartsScreen} from './BasicSparePartsScreen';
import {useGoBackAfterSparePartLog} from './useGoBackAfterSparePartLog';
import {useSparePartTracking} from './useSparePartTracking';

const intlIds = $tk.views.UsedSparePartsScreen;

export function EditUsedSparePartsScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const vehicle = useSelector(selectReportedVehicle);
  const {uuid, model} = vehicle ?? {};
  const {isAvailableSparePartsLoading, availableSparePartsError} = useSelector(selectAvailableSparePartsStatus);
  const areCountsStale = useSelector(selectAreUsedSparePartCountsStale);
  const isReportLoading = useSelector(selectIsOpenUsedSparePartsReportLoading);
  const isLogging = useSelector(selectIsLogAvailableSparePartInProgress);
  const isLogged = useSelector(selectIsLogAvailableSparePartSuccessful);
  const logError = useSelector(selectLogAvailableSparePartError);
  const savedParts = useSelector(selectSparePartsWithUsage);
  const savedTotal = useSelector(selectSparePartsUsageTotalCount);
  const {spareParts, items, difference, hasChanged, increase, decrease} = useUnsavedSparePartCounts(
    savedParts,
    areCountsStale,
  );
  const confirmPiece = useSparePartTracking(vehicle);
  const setIsSubmitted = useGoBackAfterSparePartLog(isLogged);

  useEffect(() => {
    if (!isFocused) return;
    if (model) dispatch(sparePartsActions.loadAvailableSpareParts.request({vehicle_model: model}));
    return () => void dispatch(sparePartsActions.dismissLogAvailableSparePartState());
  }, [isFocused, model, dispatch]);

  const submit = () => {
    if (!uuid || isLogging) return;
    setIsSubmitted(true);
    dispatch(sparePartsActions.logAvailableSparePart.request({items, vehicle_uuid: uuid}));
  };
  const confirmAndIncrease = async (id: string) => {
    if (!(await confirmPiece(id))) return;
    increase(id);
    const part = spareParts.find(one => one.id === id);
    if (!part?.trackable_spare_part_params?.must_be_scanned) return;
    // The server has already recorded that this piece was installed, so save its count even if the worker doesn't submit
    // the others.
    setIsSubmitted(false);
    dispatch(
      sparePartsActions.increaseUsage({
        id,
        updateImmediately: true,
        vehicleUuid: uuid ?? undefined,
        // Keeps the piece unsaved on this screen until the response arrives. If the request fails, the worker can submit it.
        isCountStale: true,
      }),
    );
  };
  const hasSavedPiece = savedParts.some(
    ({id, count, trackable_spare_part_params: tracking}) => tracking?.must_be_scanned && count > 0 && hasChanged(id),
  );
  const hasUnsavedCounts = items.length > 0;
  const total = savedTotal + difference;
  return (
    <BasicSparePartsScreen
      titleIntlId={intlIds.title}
      spareParts={spareParts}
      isLoading={isAvailableSparePartsLoading || (isReportLoading && areCountsStale)}
      isBusy={isLogging}
      onIncrement={confirmAndIncrease}
      onDecrement={decrease}
      submitButtonProps={{
        intlId: total > 0 ? intlIds.submit : $tk.actions.submit,
        intlValues: {count: total},
        disabled: !(hasUnsavedCounts || hasSavedPiece) || isLogging,
        // If a tracked piece was the only change, its count has already been saved, so the button only closes the screen.
        onPress: hasUnsavedCounts ? submit : navigation.goBack,
      }}
    >
      <DismissibleErrorDialog
        error={availableSparePartsError}
        buttonIntl={$tk.actions.back}
        onDismiss={() => {
          dispatch(sparePartsActions.dismissAvailableSparePartsErrorAction());
          navigation.goBack();
        }}
      />
      <DismissibleErrorDialog
        error={logError}
        onDismiss={() => dispatch(sparePartsActions.dismissLogAvailableSparePartError())}
      />
    </BasicSparePartsScreen>
  );
}
