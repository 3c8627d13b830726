import {StyleSheet, View} from 'react-native';

import type {VehicleTriageComplexity} from '../../../gen/didodoVazaz/enums/VehicleTriageComplexity';
import {Icon} from '../../../uikit';
import {getTriageComplexityStyles} from './getTriageComplexityStyles';

interface RepairVehicleTriageComplexityIconProps {
  complexity: VehicleTriageComplexity;
  optionIndex: number;
  optionsLength: number;
}

/** Shows one icon per complexity level, filled up to the given level. */
export const RepairVehicleTriageComplexityIcon = ({
  complexity,
  optionIndex,
  optionsLength,
}: RepairVehicleTriageComplexityIconProps) => (
  <View style={styles.row}>
    {Array.from({length: optionsLength}, (_, index) => (
      <Icon
        key={index}
        name={index <= optionIndex ? 'repair-filled' : 'repair'}
        size={20}
        color={getTriageComplexityStyles(complexity).textColor}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({row: {flexDirection: 'row'}});
