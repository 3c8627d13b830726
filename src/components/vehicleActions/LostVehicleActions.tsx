import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';
import {ButtonFlashlight} from './ButtonFlashlight';

interface LostVehicleActionsProps {
  onScanIntent: () => void;
}

const ButtonScan = ({onScanIntent}: LostVehicleActionsProps) => (
  <ButtonRoundIconCompact
    iconName="qr-code"
    iconTint={Colors.white}
    iconBackgroundColor={Colors.bg.positivePrimary}
    accessibilityLabel={useIntl().formatMessage({id: $tk.views.CollectionMapScreen.scan})}
    onPress={onScanIntent}
    testID={$tid.components.VehicleActionButton.scanButton}
  />
);

/** Helps to find a lost vehicle in the dark, and to identify it once it is found. */
export const LostVehicleActions = ({onScanIntent}: LostVehicleActionsProps) => (
  <View style={styles.row}>
    <ButtonFlashlight />
    <ButtonScan onScanIntent={onScanIntent} />
  </View>
);

const styles = StyleSheet.create({row: {flexDirection: 'row', justifyContent: 'center', gap: 12}});
