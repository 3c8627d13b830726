import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {Colors, Text} from '../../uikit';

interface LicensePlateLabelProps {
  value: string;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export const LicensePlateLabel = ({value, containerStyle, textStyle}: LicensePlateLabelProps) => (
  <View style={[styles.plate, containerStyle]} testID={$tid.components.VehicleDetailsView.licensePlateLabel}>
    <Text type="BodyMRegular" ellipsizeMode="tail" style={[styles.text, textStyle]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  plate: {
    borderWidth: 2,
    borderColor: Colors.border.neutralSecondary,
    borderRadius: 4,
    paddingVertical: 2,
    paddingHorizontal: 4,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  text: {fontFamily: 'ShareTechMono-Regular', color: Colors.content.primary},
});
