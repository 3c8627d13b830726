import {useNavigation} from '@react-navigation/native';
import {type ComponentType} from 'react';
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

interface MenuItem {
  route:
    | 'BatteryMaintenanceRepairScanScreen'
    | 'BatteryMaintenanceInspectScanScreen'
    | 'BatteryMaintenanceToChargeScanScreen'
    | 'BatteryMaintenanceToHoldScanScreen';
  titleIntlId: string;
  descriptionIntlId: string;
  Illustration: ComponentType;
  testID: string;
}

const repairMenuItem: MenuItem = {
  route: 'BatteryMaintenanceRepairScanScreen',
  titleIntlId: intlIds.repairBattery,
  descriptionIntlId: intlIds.repairBatteryDescription,
  Illustration: BatteryRepairIllustration,
  testID: ids.repairBatteryButton,
};

const alwaysShownMenuItems: MenuItem[] = [
  {
    route: 'BatteryMaintenanceInspectScanScreen',
    titleIntlId: intlIds.inspectBattery,
    descriptionIntlId: intlIds.inspectBatteryDescription,
    Illustration: BatteryInspectIllustration,
    testID: ids.inspectBatteryButton,
  },
  {
    route: 'BatteryMaintenanceToChargeScanScreen',
    titleIntlId: intlIds.sendToCharge,
    descriptionIntlId: intlIds.sendToChargeDescription,
    Illustration: BatterySendToChargeIllustration,
    testID: ids.sendToChargeButton,
  },
  {
    route: 'BatteryMaintenanceToHoldScanScreen',
    titleIntlId: intlIds.putOnHold,
    descriptionIntlId: intlIds.putOnHoldDescription,
    Illustration: BatteryPutOnHoldIllustration,
    testID: ids.putOnHoldButton,
  },
];

function BatteryMaintenanceStartMenu() {
  const {navigate} = useNavigation();
  const isRepairEnabled = useSelector(selectIsBatteryRepairEnabled);
  return (
    <ScrollView contentContainerStyle={styles.menu}>
      {(isRepairEnabled ? [repairMenuItem, ...alwaysShownMenuItems] : alwaysShownMenuItems).map(
        ({route, Illustration, ...item}) => (
          <ScreenMenuItem key={route} {...item} illustration={<Illustration />} onPress={() => navigate(route)} />
        ),
      )}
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
