import {useNavigation} from '@react-navigation/native';

import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {Colors} from '../../uikit';

export function VehicleTaskSearchReportButton({vehicleUuid}: {vehicleUuid: string}) {
  const navigation = useNavigation();
  return (
    <ButtonLarge
      intlId={$tk.views.VehicleTaskDescriptionScreen.logAttempt}
      color={Colors.bg.actionPrimary}
      onPress={() => navigation.navigate('SearchReportScreen', {vehicleUuid})}
      testID={$tid.screens.VehicleTaskDescriptionScreen.logAttempt}
    />
  );
}
