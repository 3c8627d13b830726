import {StyleSheet, View} from 'react-native';

import {Button, Colors, Text} from '../../uikit';
import {useLastDefinedValue} from '../../utils/hooks/useLastDefinedValue';
import {BottomModal} from '../modals/BottomModal';
import {LicensePlateLabel} from '../vehicle/LicensePlateLabel';
import {LicensePlateReplaceArrow} from './LicensePlateReplaceArrow';

interface LicensePlateReplaceModalProps {
  isVisible: boolean;
  vehicleUuid: string;
  /** The current plate. */
  licensePlate?: string;
  nextLicensePlate?: string;
  onConfirmPress: () => void;
  onCancelPress: () => void;
}

const intlIds = $tk.views.LicensePlateQrScannerScreen;
const ids = $tid.components.LicensePlateReplaceModal;

/** Shows the old and the new plate side by side and asks the worker to confirm the replacement. */
export function LicensePlateReplaceModal({
  isVisible,
  vehicleUuid,
  licensePlate,
  nextLicensePlate,
  onConfirmPress,
  onCancelPress,
}: LicensePlateReplaceModalProps) {
  // Keep showing the new plate while the modal slides out.
  const shownPlate = useLastDefinedValue(nextLicensePlate);
  return (
    <BottomModal isVisible={isVisible} onClosePress={onCancelPress}>
      <View style={styles.plates} testID={ids.view}>
        {!!licensePlate && (
          <>
            <LicensePlateLabel value={licensePlate} textStyle={styles.plate} />
            <LicensePlateReplaceArrow />
          </>
        )}
        {!!shownPlate && <LicensePlateLabel value={shownPlate} textStyle={styles.plate} />}
      </View>
      <Text type="HeadingS" intlId={intlIds.confirmTitle} />
      <Text type="BodyMRegular" intlId={intlIds.confirmMessage} intlValues={{vehicle: vehicleUuid}} />
      <Button type="Primary" intlId={$tk.global.confirm} onPress={onConfirmPress} testID={ids.confirmButton} />
      <Button type="Secondary" intlId={$tk.global.cancel} onPress={onCancelPress} testID={ids.cancelButton} />
    </BottomModal>
  );
}

const styles = StyleSheet.create({
  plates: {
    // Extends to the edges of the modal, behind its close button.
    zIndex: -1,
    marginTop: -72,
    marginHorizontal: -24,
    height: 224,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  plate: {fontSize: 24, lineHeight: 26},
});
