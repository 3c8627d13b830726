import {StyleSheet} from 'react-native';

import {BaseRowComponent} from '../../components/rows/BaseRowComponent';
import type {StatisticsMechanic} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {Colors, Text} from '../../uikit';
import {useUserFullName} from '../../utils/hooks/useUserFullName';

export function MechanicRow({mechanic}: {mechanic: StatisticsMechanic}) {
  const fullName = useUserFullName(mechanic);
  return (
    <BaseRowComponent isRow noBorder iconName="user">
      <Text type="BodyMRegular" intlId={$tk.views.VehicleRepairStatisticsScreen.mechanicLabel} />
      <Text type="BodyMRegular" color={Colors.content.secondary} style={styles.name}>
        {fullName}
      </Text>
    </BaseRowComponent>
  );
}

const styles = StyleSheet.create({name: {flex: 1, textAlign: 'right'}});
