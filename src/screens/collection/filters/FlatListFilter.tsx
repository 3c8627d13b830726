import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {type FilterChipItem, FilterChips} from '../../../components/rows/FilterChips';
import {TitleContainer} from './TitleContainer';

interface FlatListFilterProps {
  title?: string;
  items: ReadonlyArray<FilterChipItem<string>>;
  onChange: (id: string, selected: boolean) => void;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
}

export const FlatListFilter = ({title, items, onChange, style, itemStyle}: FlatListFilterProps) => (
  <TitleContainer title={title} style={style}>
    <FilterChips
      scrollable
      items={items}
      onChange={onChange}
      contentStyle={styles.line}
      itemStyle={[styles.chip, itemStyle]}
    />
  </TitleContainer>
);

const styles = StyleSheet.create({line: {paddingHorizontal: 24}, chip: {minHeight: 32, height: 32}});
