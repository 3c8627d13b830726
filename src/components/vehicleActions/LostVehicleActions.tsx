import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import {Colors, useIntlMessage} from '../../uikit';
import {ButtonLarge} from '../buttons/ButtonLarge';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';
import {ButtonFlashlight} from './ButtonFlashlight';

interface LostVehicleActionsProps {
  vehicleUuid: string;
  onScanIntent: () => void;
}

function ButtonLogAttempt({vehicleUuid}: Pick<LostVehicleActionsProps, 'vehicleUuid'>) {
  const navigation = useNavigation();
  return (
    <ButtonLarge
      intlId={$tk.views.CollectionMapScreen.logAttempt}
      color={Colors.bg.neutralSecondary}
      textColor={Colors.content.primary}
      onPress={() => navigation.navigate('SearchReportScreen', {vehicleUuid})}
      style={styles.log}
    />
  );
}

function ButtonScan({onScanIntent}: Pick<LostVehicleActionsProps, 'onScanIntent'>) {
  const label = useIntlMessage($tk.views.CollectionMapScreen.scan);
  return (
    <ButtonRoundIconCompact
      iconName="qr-code"
      iconTint={Colors.white}
      iconBackgroundColor={Colors.bg.positivePrimary}
      accessibilityLabel={label}
      onPress={onScanIntent}
      testID={$tid.components.VehicleActionButton.scanButton}
    />
  );
}

/**
 * Buttons for a lost vehicle. The worker can turn on the flashlight, log an unsuccessful search, or scan the vehicle
 * after finding it.
 */
export const LostVehicleActions = ({vehicleUuid, onScanIntent}: LostVehicleActionsProps) => (
  <View style={styles.row}>
    <ButtonFlashlight />
    <ButtonLogAttempt vehicleUuid={vehicleUuid} />
    <ButtonScan onScanIntent={onScanIntent} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 12},
  log: {flex: 1},
});
