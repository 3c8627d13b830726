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
  selectHasBatteryInventoryReportEditFailed,
  selectIsBatteryInventoryReportEdited,
  selectIsBatteryInventoryReportEditing,
} from '../../rdx/batteryInventory/reports/selectors';
import {type BatteryReportFormData, ReportStatus, ReportType} from '../../rdx/batteryInventory/reports/types';
import type {RootState} from '../../rdx/rootState';
import {useLastDefined} from '../../utils/hooks/useLastDefined';
import {useSubmitOnce} from '../../utils/hooks/useSubmitOnce';
import {useUnmount} from '../../utils/hooks/useUnmount';
import {PickupForm} from './PickupForm';
import {ReturnForm} from './ReturnForm';

/** Corrects a report that is still pending. */
export function BatteryEditReportScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {reportId, reportType} = useRoute<RouteProp<AppParamList, 'BatteryInventoryEditReportScreen'>>().params;
  // A late refresh of the list may drop a report of its later pages: what the worker has entered must outlive that.
  const report = useLastDefined(
    useSelector((state: RootState) => selectBatteryInventoryReport(state, reportId, reportType)),
  );
  const isEditing = useSelector(selectIsBatteryInventoryReportEditing);
  const isEdited = useSelector(selectIsBatteryInventoryReportEdited);
  const error = useSelector(selectBatteryInventoryReportEditError);

  const {submitOnce, allowResubmit} = useSubmitOnce((data: BatteryReportFormData) =>
    dispatch(editBatteryInventoryReportAsyncAction.request({reportId, reportType, data})),
  );
  // Somebody has confirmed it, perhaps this worker, whose answer got lost.
  const isSettled = useSelector(selectHasBatteryInventoryReportEditFailed) && report?.status !== ReportStatus.PENDING;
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
        <Form initialValues={report} isSubmitted={isEditing} onSubmit={submitOnce} />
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
        onDismiss={() => {
          dispatch(dismissEditBatteryInventoryReportErrorAction());
          allowResubmit();
        }}
      />
    </>
  );
}
