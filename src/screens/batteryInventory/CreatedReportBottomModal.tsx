import {useNavigation} from '@react-navigation/native';

import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import type {ReportType} from '../../rdx/batteryInventory/reports/types';

interface CreatedReportBottomModalProps {
  isVisible: boolean;
  reportType: ReportType;
}

export function CreatedReportBottomModal({isVisible, reportType}: CreatedReportBottomModalProps) {
  const navigation = useNavigation();
  const texts = $tk.views.BatteryInventoryCreateReportScreen[reportType].successMessage;
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      iconName="check-strong"
      titleIntlId={texts.title}
      descriptionIntlId={texts.message}
      buttonPrimaryTitleIntl={$tk.actions.done}
      onButtonPrimaryPress={navigation.goBack}
    />
  );
}
