import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';

interface ConfirmBatteryStateChangeDialogProps {
  intlIds: {title: string; message: string};
  actionIntlId: string;
  batteryId: string;
  onActionPress: () => void;
  onCancelPress?: () => void;
  inProgress: boolean;
}

export const ConfirmBatteryStateChangeDialog = ({
  intlIds,
  actionIntlId,
  batteryId,
  onActionPress,
  onCancelPress,
  inProgress,
}: ConfirmBatteryStateChangeDialogProps) => (
  <BottomModalWithButton
    isVisible
    titleIntlId={intlIds.title}
    descriptionIntlId={intlIds.message}
    descriptionIntlValues={{batteryId}}
    buttonPrimaryTitleIntl={actionIntlId}
    pending={inProgress}
    onButtonPrimaryPress={onActionPress}
    buttonSecondaryTitleIntl={$tk.actions.cancel}
    onButtonSecondaryPress={onCancelPress}
  />
);
