import {BottomModal} from '../../../components/modals/BottomModal';
import {Button, Text} from '../../../uikit';

interface RepairVehicleIsFineDialogProps {
  isVisible: boolean;
  onCancelPress: () => void;
  onConfirmPress: () => void;
}

const intlIds = $tk.views.RepairCardScreen.vehicleIsFineDialog;

export const RepairVehicleIsFineDialog = ({
  isVisible,
  onCancelPress,
  onConfirmPress,
}: RepairVehicleIsFineDialogProps) => (
  <BottomModal isVisible={isVisible} titleIntlId={intlIds.title} onClosePress={onCancelPress}>
    <Text type="BodyMRegular" intlId={intlIds.message} />
    <Button intlId={$tk.actions.confirm} onPress={onConfirmPress} />
    <Button type="Secondary" intlId={$tk.actions.cancel} onPress={onCancelPress} />
  </BottomModal>
);
