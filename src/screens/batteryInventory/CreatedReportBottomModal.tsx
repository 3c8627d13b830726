import {useNavigation} from '@react-navigation/native';
import {useDispatch, useSelector} from 'react-redux';

import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {ReportType} from '../../rdx/batteryInventory/reports/types';
import {selectIsTasksNavigationEnabled} from '../../rdx/charger/selectors';
import {initNavigationStartAction} from '../../rdx/tasksNavigation/actions';

interface CreatedReportBottomModalProps {
  isVisible: boolean;
  reportType: ReportType;
  /** Number of charged batteries that were picked up. */
  reportedAmount?: number | null;
}

export function CreatedReportBottomModal({isVisible, reportType, reportedAmount}: CreatedReportBottomModalProps) {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isNavigationEnabled = useSelector(selectIsTasksNavigationEnabled);
  const tasksNumber = isNavigationEnabled && reportType === ReportType.PICKUP && reportedAmount;
  const intlIds = $tk.views.BatteryInventoryCreateReportScreen[reportType].successMessage;
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      iconName="check-strong"
      titleIntlId={intlIds.title}
      descriptionIntlId={intlIds.message}
      {...(tasksNumber
        ? {
            buttonPrimaryTitleIntl: $tk.actions.beginBatterySwap,
            buttonPrimaryIconName: 'battery-replaceable',
            onButtonPrimaryPress: () => dispatch(initNavigationStartAction({tasksNumber})),
          }
        : {buttonPrimaryTitleIntl: $tk.actions.done, onButtonPrimaryPress: navigation.goBack})}
    />
  );
}
