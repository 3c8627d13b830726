import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../../../uikit';

type ColorTree = {[name: string]: string | ColorTree};

const flattenColorTree = (tree: ColorTree, path = ''): Array<[name: string, color: string]> =>
  Object.entries(tree).flatMap(([name, value]): Array<[string, string]> =>
    typeof value === 'string' ? [[path + name, value]] : flattenColorTree(value, `${path}${name}.`),
  );

export function ColorsSection() {
  return (
    <View style={styles.grid}>
      {flattenColorTree(Colors).map(([name, color]) => (
        <View key={name} style={styles.cell}>
          <View testID={`gallery.color.${name}`} style={[styles.swatch, {backgroundColor: color}]} />
          <Text type="Body2XSRegular" color={Colors.content.secondary} style={styles.name}>
            {name.replace(/[.A-Z]/g, '\u200B$&')}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', rowGap: 12},
  cell: {width: '33%', alignItems: 'center', gap: 4, paddingHorizontal: 2},
  swatch: {width: 88, height: 40, borderRadius: 8, borderWidth: 1, borderColor: Colors.border.separator},
  name: {textAlign: 'center'},
});
