import {Section} from '../../../components/screen/Section';
import {Colors, Icon, ListItem} from '../../../uikit';
import {IotErrorTitle} from './IotErrorTitle';

interface RepairVehicleIotSectionProps {
  /** Undefined until the status has loaded. */
  hasActiveError?: boolean;
  iotError?: string;
  iotErrorTs?: string;
  onPress: () => void;
}

function getStatusContent({hasActiveError, iotError, iotErrorTs}: Omit<RepairVehicleIotSectionProps, 'onPress'>) {
  if (hasActiveError === undefined) return {left: 'iot', titleIntlId: $tk.views.IotLogs.title} as const;
  if (!hasActiveError) {
    return {
      left: <Icon name="circle-check-filled" size={24} color={Colors.content.positiveSecondary} />,
      titleIntlId: $tk.views.IotLogs.hasNoActiveError,
    };
  }
  return {
    left: <Icon name="alert-filled" size={24} color={Colors.content.dangerSecondary} />,
    title: <IotErrorTitle isActive errorKey={iotError} />,
    subtitle: iotErrorTs,
  };
}

/** Shows whether the IoT module has an active error. Opens the IoT logs when pressed. */
export const RepairVehicleIotSection = ({onPress, ...status}: RepairVehicleIotSectionProps) => (
  <Section>
    <ListItem {...getStatusContent(status)} hideDivider right="chevron-right" onPress={onPress} />
  </Section>
);
