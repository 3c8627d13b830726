import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, type FontTypeName, Text} from '../../uikit';

interface LabeledValueViewProps {
  labelIntlId: string;
  value: ReactNode;
  valueType?: FontTypeName;
  color?: string;
  testID?: string;
}

/** Shows a value with its label above it. */
export const LabeledValueView = ({
  labelIntlId,
  value,
  valueType = 'BodyLAccent',
  color,
  testID,
}: LabeledValueViewProps) => (
  <View style={styles.figure}>
    <Text type="BodySRegular" color={Colors.content.secondary} intlId={labelIntlId} />
    <Text type={valueType} color={color} testID={testID}>
      {value}
    </Text>
  </View>
);

/** Shows two values side by side, each in one half of the card. */
export const LabeledValueRow = ({children}: {children: ReactNode}) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  figure: {minWidth: '50%', maxWidth: '100%', flexShrink: 1},
  row: {flexDirection: 'row'},
});
