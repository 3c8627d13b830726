import {useSelector} from 'react-redux';

import {BottomModalWithButton} from '../../components/modals/BottomModalWithButton';
import {getSafetyCheckCompleteStatus} from '../../rdx/safetyCheck/selectors';
import {useCompleteSafetyCheck} from './useCompleteSafetyCheck';

interface SafetyCheckIssuedCompleteConfirmationProps {
  vehicleUuid: string;
  isVisible: boolean;
  onCancelButtonPress: () => void;
}

export function SafetyCheckIssuedCompleteConfirmation({
  vehicleUuid,
  isVisible,
  onCancelButtonPress,
}: SafetyCheckIssuedCompleteConfirmationProps) {
  const complete = useCompleteSafetyCheck(vehicleUuid);
  const {isSafetyCheckCompleting} = useSelector(getSafetyCheckCompleteStatus);
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      titleIntlId={$tk.views.SafetyCheck.issueDetectedTitle}
      descriptionIntlId={$tk.views.SafetyCheck.issueDetectedText}
      descriptionIntlValues={{uuid: vehicleUuid}}
      buttonPrimaryTitleIntl={$tk.actions.confirm}
      buttonPrimaryType="Danger"
      onButtonPrimaryPress={() => complete()}
      pending={isSafetyCheckCompleting}
      buttonSecondaryTitleIntl={$tk.actions.cancel}
      // Without this function, the back button leaves the screen, and the request continues.
      onButtonSecondaryPress={isSafetyCheckCompleting ? undefined : onCancelButtonPress}
    />
  );
}
