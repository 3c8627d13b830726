import {StyleSheet, View} from 'react-native';

import {Chip} from '../../../uikit';
import {GallerySample} from '../GallerySample';

export function ChipsSection() {
  return (['small', 'medium', 'large'] as const).map(size => (
    <GallerySample key={size} title={size}>
      <View style={styles.row}>
        <Chip size={size} testID={`gallery.chip.${size}`} label="label" />
        <Chip size={size} label="active" active iconName="close" rating={4.5} />
        <Chip size={size} label="icon" iconName="chevron-right" />
        <Chip size={size} label="rating" rating={4.5} />
        <Chip size={size} label="🚲 bike" adjustForEmoji />
      </View>
    </GallerySample>
  ));
}

const styles = StyleSheet.create({row: {flexDirection: 'row', flexWrap: 'wrap', gap: 8}});
