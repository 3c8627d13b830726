import {StyleSheet, View} from 'react-native';

import {RemoveButton} from '../../../components/buttons/RemoveButton';
import {Colors, Icon, type IconName, Text} from '../../../uikit';

interface ScannedVehicleRowProps {
  iconName: IconName;
  uuid: string;
  /** Message ID or translated text. */
  subtitle: string;
  subtitleColor: string;
  subtitleTestID?: string;
  onRemove?: () => void;
  removeTestID: string;
}

export const ScannedVehicleRow = ({
  iconName,
  uuid,
  subtitle,
  subtitleColor,
  subtitleTestID,
  onRemove,
  removeTestID,
}: ScannedVehicleRowProps) => (
  <View style={styles.row}>
    <Icon name={iconName} size={30} color={Colors.content.primary} />
    <View style={styles.texts}>
      <Text type="BodyMRegular">{uuid}</Text>
      <Text type="BodySRegular" color={subtitleColor} intlId={subtitle} testID={subtitleTestID} />
    </View>
    {onRemove && <RemoveButton onPress={onRemove} testID={removeTestID} />}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, paddingHorizontal: 24},
  texts: {flex: 1},
});
