import {useNavigation} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';
import {useSelector} from 'react-redux';

import {ScreenMenuItem} from '../../components/rows/ScreenMenuItem';
import {AppScreen} from '../../components/screen/AppScreen';
import {selectIsBatteryRepairEnabled} from '../../rdx/charger/selectors';
import {isUserElectronicTechnician, isUserSingleRole} from '../../rdx/profile/selectors';
import {BatteryElectronicScanScreen} from './bulk/BatteryElectronicScanScreen';
import {
  BatteryInspectIllustration,
  BatteryPutOnHoldIllustration,
  BatteryRepairIllustration,
  BatterySendToChargeIllustration,
} from './illustrations';

const intlIds = $tk.views.BatteryMaintenanceStartScreen.navigation;
const ids = $tid.screens.BatteryMaintenanceStartScreen;

function BatteryMaintenanceStartMenu() {
  const {navigate} = useNavigation();
  const isRepairEnabled = useSelector(selectIsBatteryRepairEnabled);
  return (
    <ScrollView contentContainerStyle={styles.menu}>
      {isRepairEnabled && (
        <ScreenMenuItem
          titleIntlId={intlIds.repairBattery}
          descriptionIntlId={intlIds.repairBatteryDescription}
          illustration={<BatteryRepairIllustration />}
          onPress={() => navigate('BatteryMaintenanceRepairScanScreen')}
          testID={ids.repairBatteryButton}
        />
      )}
      <ScreenMenuItem
        titleIntlId={intlIds.inspectBattery}
        descriptionIntlId={intlIds.inspectBatteryDescription}
        illustration={<BatteryInspectIllustration />}
        onPress={() => navigate('BatteryMaintenanceInspectScanScreen')}
        testID={ids.inspectBatteryButton}
      />
      <ScreenMenuItem
        titleIntlId={intlIds.sendToCharge}
        descriptionIntlId={intlIds.sendToChargeDescription}
        illustration={<BatterySendToChargeIllustration />}
        onPress={() => navigate('BatteryMaintenanceToChargeScanScreen')}
        testID={ids.sendToChargeButton}
      />
      <ScreenMenuItem
        titleIntlId={intlIds.putOnHold}
        descriptionIntlId={intlIds.putOnHoldDescription}
        illustration={<BatteryPutOnHoldIllustration />}
        onPress={() => navigate('BatteryMaintenanceToHoldScanScreen')}
        testID={ids.putOnHoldButton}
      />
    </ScrollView>
  );
}

export function BatteryMaintenanceStartScreen() {
  const navigation = useNavigation();
  const isTechnician = useSelector(isUserElectronicTechnician);
  const hasSingleRole = useSelector(isUserSingleRole);
  if (isTechnician && hasSingleRole) return <BatteryElectronicScanScreen />;
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.screenTitles.batteryMaintenance}>
      <BatteryMaintenanceStartMenu />
    </AppScreen>
  );
}

const styles = StyleSheet.create({menu: {gap: 12, paddingHorizontal: 24, paddingVertical: 12}});
