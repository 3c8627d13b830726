import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {AppScreen} from '../../components/screen/AppScreen';
import {
  clearEditBatteryInventoryReportStateAction,
  dismissEditBatteryInventoryReportErrorAction,
  editBatteryInventoryReportAsyncAction,
} from '../../rdx/batteryInventory/reports/actions';
import {
  selectBatteryInventoryReport,
  selectBatteryInventoryReportEditError,
  selectIsBatteryInventoryReportEdited,
  selectIsBatteryInventoryReportEditErrorDismissed,
  selectIsBatteryInventoryReportEditing,
} from '../../rdx/batteryInventory/reports/selectors';
import {type BatteryReportFormData, ReportStatus, ReportType} from '../../rdx/batteryInventory/reports/types';
import type {RootState} from '../../rdx/rootState';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {PickupForm} from './PickupForm';
import {ReturnForm} from './ReturnForm';

/** Lets a reviewer correct a pending report. */
export function BatteryEditReportScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {reportId, reportType} = useRoute<RouteProp<AppParamList, 'BatteryInventoryEditReportScreen'>>().params;
  const storedReport = useSelector((state: RootState) => selectBatteryInventoryReport(state, reportId, reportType));
  // A late list refresh may remove this report from the store. Keep the last version, so that the worker's input isn't
  // lost.
  const report = useLastDefinedValue(storedReport);
  const isEditing = useSelector(selectIsBatteryInventoryReportEditing);
  const isEdited = useSelector(selectIsBatteryInventoryReportEdited);
  const error = useSelector(selectBatteryInventoryReportEditError);
  const isErrorDismissed = useSelector(selectIsBatteryInventoryReportEditErrorDismissed);

  const submit = (data: BatteryReportFormData) => {
    if (isEditing || isEdited || error) return;
    dispatch(editBatteryInventoryReportAsyncAction.request({reportId, reportType, data}));
  };
  // True if editing failed because the report has already been confirmed, either by a colleague or by an earlier
  // request whose response was lost.
  const isSettled = isErrorDismissed && report?.status !== ReportStatus.PENDING;
  useEffect(() => {
    if (isSettled) navigation.goBack();
  }, [isSettled, navigation]);
  useUnmount(() => dispatch(clearEditBatteryInventoryReportStateAction()));

  if (!report) return null;
  const intlIds = $tk.views.BatteryInventoryEditReportScreen[reportType];
  const Form = reportType === ReportType.PICKUP ? PickupForm : ReturnForm;
  return (
    <>
      <AppScreen
        headingIntlId={intlIds.screenTitle}
        actionButtonIcon="arrow-left"
        onActionButtonPress={navigation.goBack}
      >
        <Form initialValues={report} isSubmitted={isEditing} onSubmit={submit} />
      </AppScreen>
      <BottomModalWithButton
        isVisible={isEdited}
        iconName="check-strong"
        titleIntlId={intlIds.successMessage.title}
        descriptionIntlId={intlIds.successMessage.message}
        buttonPrimaryTitleIntl={$tk.actions.done}
        onButtonPrimaryPress={navigation.goBack}
      />
      <DismissibleErrorDialog
        error={error}
        onDismiss={() => dispatch(dismissEditBatteryInventoryReportErrorAction())}
      />
    </>
  );
}
