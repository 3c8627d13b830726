import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';

interface ConfirmBatteryDialogProps {
  texts: {title: string; message: string};
  actionIntlId: string;
  batteryId: string;
  onActionPress: () => void;
  onCancelPress?: () => void;
  inProgress: boolean;
}

/** Asks before one battery changes its state. */
export const ConfirmBatteryDialog = ({
  texts,
  actionIntlId,
  batteryId,
  onActionPress,
  onCancelPress,
  inProgress,
}: ConfirmBatteryDialogProps) => (
  <BottomModalWithButton
    isVisible
    titleIntlId={texts.title}
    descriptionIntlId={texts.message}
    descriptionIntlValues={{batteryId}}
    buttonPrimaryTitleIntl={actionIntlId}
    pending={inProgress}
    onButtonPrimaryPress={onActionPress}
    buttonSecondaryTitleIntl={$tk.actions.cancel}
    onButtonSecondaryPress={onCancelPress}
  />
);
