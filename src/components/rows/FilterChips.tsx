import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FlatList} from 'react-native-gesture-handler';

import {Colors, getHitSlop, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {getExtendedTestID} from '../../utils/testID';

export interface FilterChipItem<Id extends number | string = number | string> {
  id: Id;
  name?: string;
  /** Needed if the icon shows something that the name doesn't say. */
  accessibilityLabel?: string;
  selected?: boolean;
  disabled?: boolean;
  icon?: ReactNode | ((style: {color: string}) => ReactNode);
}

interface FilterChipsOptionProps<Id extends number | string> {
  item: FilterChipItem<Id>;
  onChange: (id: Id, selected: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

function getChipAppearance({disabled, selected}: FilterChipItem) {
  if (disabled) return {chip: styles.disabled, color: Colors.content.secondary};
  return selected
    ? {chip: styles.selected, color: Colors.content.positivePrimary}
    : {chip: undefined, color: Colors.content.primary};
}

export function FilterChipsOption<Id extends number | string>({item, onChange, style}: FilterChipsOptionProps<Id>) {
  const {id, name, accessibilityLabel, icon, selected = false, disabled} = item;
  const look = getChipAppearance(item);
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={selected}
      disabled={disabled}
      hitSlop={getHitSlop(4)}
      onPress={() => onChange(id, !selected)}
      style={[styles.chip, look.chip, style]}
      // Keep replacing only the first space, because device tests rely on the resulting IDs.
      testID={getExtendedTestID($tid.components.FilterChips.item, name?.toLowerCase().replace(' ', '_'))}
    >
      {typeof icon === 'function' ? icon({color: look.color}) : icon}
      {name && (
        <Text type="BodySRegular" color={look.color} style={styles.name}>
          {name}
        </Text>
      )}
    </TouchableOpacity>
  );
}

interface FilterChipsProps<Id extends number | string> {
  items: ReadonlyArray<FilterChipItem<Id>>;
  onChange: (id: Id, selected: boolean) => void;
  /** Shows the chips in a single line that scrolls. */
  scrollable?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Only used if `scrollable` is set. */
  contentStyle?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function FilterChips<Id extends number | string>({
  items,
  onChange,
  scrollable,
  style,
  contentStyle,
  itemStyle,
  testID,
}: FilterChipsProps<Id>) {
  const renderChip = (item: FilterChipItem<Id>) => (
    <FilterChipsOption key={item.id} item={item} onChange={onChange} style={itemStyle} />
  );
  return scrollable ? (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={items}
      keyExtractor={item => String((item as FilterChipItem).id)}
      renderItem={({item}) => renderChip(item as FilterChipItem<Id>)}
      style={[styles.list, style]}
      contentContainerStyle={[styles.line, contentStyle]}
      testID={testID}
    />
  ) : (
    <View style={[styles.line, styles.wrap, style]}>{items.map(renderChip)}</View>
  );
}

const styles = StyleSheet.create({
  list: {flexGrow: 0, backgroundColor: Colors.layer.floor1},
  line: {flexDirection: 'row', gap: 8},
  wrap: {flexWrap: 'wrap', backgroundColor: Colors.layer.floor1},
  chip: {
    minHeight: 40,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderRadius: 100,
    borderWidth: 1,
    borderColor: Colors.special.nulled,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  selected: {backgroundColor: Colors.bg.actionSecondary, borderColor: Colors.border.actionPrimary},
  disabled: {opacity: 0.5},
  name: {fontWeight: '200'},
});
