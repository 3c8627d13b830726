import {useIntl} from 'react-intl';
import {StyleSheet, type TouchableOpacityProps, View} from 'react-native';

import {VehicleFeatureEnum} from '../../gen/didodoVazaz/enums/VehicleFeatureEnum';
import {Chip, Text} from '../../uikit';

const vehicleFeatureIntlIds: Record<VehicleFeatureEnum, string> = {
  [VehicleFeatureEnum.CHILD_SEAT]: $tk.views.VehicleFeatureList.feature.childSeat,
  [VehicleFeatureEnum.PHONE_HOLDER]: $tk.views.VehicleFeatureList.feature.phoneHolder,
  [VehicleFeatureEnum.HELMET]: $tk.views.VehicleFeatureList.feature.helmet,
  [VehicleFeatureEnum.AI_MODULE]: $tk.views.VehicleFeatureList.feature.aiModule,
  [VehicleFeatureEnum.CABLE_LOCK]: $tk.views.VehicleFeatureList.feature.cableLock,
};

interface VehicleFeatureListProps {
  features: VehicleFeatureEnum[];
}

const StaticChipContainer = ({style, children}: TouchableOpacityProps) => <View style={style}>{children}</View>;

export function VehicleFeatureList({features}: VehicleFeatureListProps) {
  const {formatMessage} = useIntl();
  if (!features.length) return null;
  return (
    <>
      <Text type="HeadingXS" intlId={$tk.views.VehicleFeatureList.title} intlValues={{count: features.length}} />
      <View style={styles.chips}>
        {features.map(feature => (
          <Chip
            key={feature}
            size="small"
            label={vehicleFeatureIntlIds[feature] ? formatMessage({id: vehicleFeatureIntlIds[feature]}) : feature}
            TouchableComponent={StaticChipContainer}
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 4, marginTop: 12},
});
