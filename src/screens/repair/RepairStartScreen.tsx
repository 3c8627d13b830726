import {useNavigation} from '@react-navigation/native';
import {ScrollView, StyleSheet} from 'react-native';

import {ScreenMenuItem} from '../../components/rows/ScreenMenuItem';
import {AppScreen} from '../../components/screen/AppScreen';
import {TransitMode} from '../../gen/didodoVazaz/enums/TransitMode';
import {AddPartsIllustration, RemovePartsIllustration} from './spareParts/sparePartsIllustrations';
import {VehicleMaintenanceIllustration} from './VehicleMaintenanceIllustration';
import {ManageOnHoldIllustration, ManageTransitIllustration} from './warehouse/warehouseIllustrations';

const intlIds = $tk.views.RepairStartScreen;
const ids = $tid.screens.RepairStartScreen;

/** Menu with the workshop's features. */
export function RepairStartScreen() {
  const navigation = useNavigation();
  return (
    <AppScreen navigation={navigation} headingIntlId={intlIds.title}>
      <ScrollView contentContainerStyle={styles.cards}>
        <ScreenMenuItem
          titleIntlId={intlIds.maintenanceVehicleTitle}
          descriptionIntlId={intlIds.maintenanceVehicleDescription}
          illustration={<VehicleMaintenanceIllustration />}
          onPress={() => navigation.navigate('RepairQrScannerScreen')}
          testID={ids.repairVehicleSection}
        />
        <ScreenMenuItem
          titleIntlId={intlIds.removePartsTitle}
          descriptionIntlId={intlIds.removePartsDescription}
          illustration={<RemovePartsIllustration />}
          onPress={() => navigation.navigate('RemoveSparePartsScreen')}
          testID={ids.removePartsSection}
        />
        <ScreenMenuItem
          titleIntlId={intlIds.addPartsTitle}
          descriptionIntlId={intlIds.addPartsDescription}
          illustration={<AddPartsIllustration />}
          onPress={() => navigation.navigate('AddSparePartsScreen')}
          testID={ids.addPartsSection}
        />
        <ScreenMenuItem
          titleIntlId={intlIds.manageOnHoldTitle}
          descriptionIntlId={intlIds.manageOnHoldDescription}
          illustration={<ManageOnHoldIllustration />}
          onPress={() => navigation.navigate('PutOnHoldQrScannerScreen')}
          testID={ids.onHoldSection}
        />
        <ScreenMenuItem
          titleIntlId={intlIds.manageTransitTitle}
          descriptionIntlId={intlIds.manageTransitDescription}
          illustration={<ManageTransitIllustration />}
          onPress={() => navigation.navigate('TransitScreen', {transitMode: TransitMode.TO_IN_TRANSIT})}
          testID={ids.transitSection}
        />
      </ScrollView>
    </AppScreen>
  );
}

const styles = StyleSheet.create({cards: {gap: 12, paddingHorizontal: 24, paddingVertical: 12}});
