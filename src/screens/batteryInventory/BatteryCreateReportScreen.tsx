import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import {
  clearCreateBatteryInventoryReportStateAction,
  createBatteryInventoryReportAsyncAction,
  dismissCreateBatteryInventoryReportErrorAction,
} from '../../rdx/batteryInventory/reports/actions';
import {
  selectBatteryInventoryReportCreateError,
  selectIsBatteryInventoryReportCreated,
  selectIsBatteryInventoryReportCreating,
} from '../../rdx/batteryInventory/reports/selectors';
import {type BatteryReportFormData, ReportType} from '../../rdx/batteryInventory/reports/types';
import {useMountAndUnmount} from '../../utils/hooks/useMountAndUnmount';
import {CreatedReportBottomModal} from './CreatedReportBottomModal';
import {PickupForm} from './PickupForm';
import {ReturnForm} from './ReturnForm';

export function BatteryCreateReportScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<AppParamList, 'BatteryInventoryCreateReportScreen'>>();
  const isCreating = useSelector(selectIsBatteryInventoryReportCreating);
  const isCreated = useSelector(selectIsBatteryInventoryReportCreated);
  const error = useSelector(selectBatteryInventoryReportCreateError);

  const [reportedAmount, setReportedAmount] = useState<number>();

  const submit = (data: BatteryReportFormData) => {
    if (isCreating || isCreated || error) return;
    setReportedAmount(data.charged_batteries);
    dispatch(
      createBatteryInventoryReportAsyncAction.request(
        params.reportType === ReportType.PICKUP
          ? {reportType: params.reportType, data}
          : {reportType: params.reportType, pickupReportId: params.reportId, data},
      ),
    );
  };
  useMountAndUnmount(() => dispatch(clearCreateBatteryInventoryReportStateAction()));

  const Form = params.reportType === ReportType.PICKUP ? PickupForm : ReturnForm;
  return (
    <>
      {/* Don't pass `navigation`. Otherwise, `AppScreen` shows a menu button instead of the back button if this is
          the first screen of the stack. */}
      <AppScreen
        headingIntlId={$tk.views.BatteryInventoryCreateReportScreen[params.reportType].screenTitle}
        actionButtonIcon="arrow-left"
        onActionButtonPress={navigation.goBack}
      >
        <Form isSubmitted={isCreating} onSubmit={submit} />
      </AppScreen>
      <CreatedReportBottomModal isVisible={isCreated} reportType={params.reportType} reportedAmount={reportedAmount} />
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => dispatch(dismissCreateBatteryInventoryReportErrorAction())}
      />
    </>
  );
}
