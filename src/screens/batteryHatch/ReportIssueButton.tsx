import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {WithAttributeToggleAfterTimeout} from '../../components/buttons/WithAttributeToggleAfterTimeout';
import {Colors} from '../../uikit';
import {formatTimeout} from '../../utils/formatTimeout';

interface ReportIssueButtonProps {
  timerValueInSeconds?: number;
  isEnabled: boolean;
  intlId: string;
  onPress: () => void;
}

/** Shows a countdown until the button is enabled. */
const ReportIssueButton = ({timerValueInSeconds = 0, isEnabled, intlId, onPress}: ReportIssueButtonProps) => (
  <ButtonLarge
    intlId={isEnabled || timerValueInSeconds === 0 ? intlId : $tk.actions.reportIssueTimer}
    intlValues={{timer: formatTimeout(timerValueInSeconds * 1000)}}
    enabled={isEnabled}
    color={Colors.bg.positivePrimary}
    onPress={onPress}
  />
);

export const TimedReportIssueButton = WithAttributeToggleAfterTimeout(ReportIssueButton, {
  propName: 'isEnabled',
  initialValue: false,
});
