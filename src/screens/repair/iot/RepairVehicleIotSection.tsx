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

/** Shows whether the IoT module has an active error. Opens the IoT logs when pressed. */
export const RepairVehicleIotSection = ({
  hasActiveError,
  iotError,
  iotErrorTs,
  onPress,
}: RepairVehicleIotSectionProps) => (
  <Section>
    <ListItem
      hideDivider
      right="chevron-right"
      onPress={onPress}
      {...(hasActiveError
        ? {
            left: <Icon name="alert-filled" size={24} color={Colors.content.dangerSecondary} />,
            title: <IotErrorTitle isActive errorKey={iotError} />,
            subtitle: iotErrorTs,
          }
        : hasActiveError === undefined
          ? {left: 'iot', titleIntlId: $tk.views.IotLogs.title}
          : {
              left: <Icon name="circle-check-filled" size={24} color={Colors.content.positiveSecondary} />,
              titleIntlId: $tk.views.IotLogs.hasNoActiveError,
            })}
    />
  </Section>
);
