import {StyleSheet, View} from 'react-native';

import {zelvoiconsSelection} from '../../../assets/fonts/zelvoiconsSelection';
import {Colors, Icon, Text} from '../../../uikit';

export function IconsSection() {
  return (
    <View style={styles.grid}>
      {zelvoiconsSelection.icons.map(({properties: {name}}) => (
        <View key={name} style={styles.cell}>
          <Icon name={name} size={32} testID={`gallery.icon.${name}`} />
          <Text type="Body2XSRegular" color={Colors.content.secondary} style={styles.name}>
            {name}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 16},
  cell: {width: '25%', alignItems: 'center', gap: 4, paddingHorizontal: 2},
  name: {textAlign: 'center'},
});
