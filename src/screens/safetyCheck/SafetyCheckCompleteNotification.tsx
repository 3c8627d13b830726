import {useSelector} from 'react-redux';

import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {getHasIssues} from '../../rdx/safetyCheck/selectors';

const intlIds = $tk.views.SafetyCheck;

interface SafetyCheckCompleteNotificationProps {
  vehicleUuid: string;
  isVisible: boolean;
  onDone: () => void;
}

export function SafetyCheckCompleteNotification({
  vehicleUuid,
  isVisible,
  onDone,
}: SafetyCheckCompleteNotificationProps) {
  const hasIssues = useSelector(getHasIssues);
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      iconName="check-strong"
      titleIntlId={hasIssues ? intlIds.completedWithIssues : intlIds.completedNoIssues}
      titleIntlValues={{uuid: vehicleUuid}}
      descriptionIntlId={hasIssues ? undefined : intlIds.completedNoIssuesMessage}
      buttonPrimaryTitleIntl={$tk.actions.done}
      onButtonPrimaryPress={onDone}
    />
  );
}
