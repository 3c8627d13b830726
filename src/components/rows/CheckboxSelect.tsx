import {ScrollView, StyleSheet} from 'react-native';

import {CheckBox, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {InertView} from '../layers/InertView';

export interface CheckboxOption<Value> {
  value: Value;
  label?: string;
  intlId?: string;
}

export interface CheckboxSelectProps<Value> {
  options: ReadonlyArray<CheckboxOption<Value>>;
  /** In the order in which the worker selected them. */
  selected: Value[];
  onChange: (selected: Value[]) => void;
  disabled?: boolean;
  scrollEnabled?: boolean;
}

/** A list of checkboxes. Any number of them can be selected. */
export function CheckboxSelect<Value extends string | number>({
  options,
  selected,
  onChange,
  disabled,
  scrollEnabled,
}: CheckboxSelectProps<Value>) {
  const toggle = (value: Value) => {
    const others = [...new Set(selected)].filter(candidate => candidate !== value);
    onChange(selected.includes(value) ? others : [...others, value]);
  };
  return (
    <ScrollView scrollEnabled={scrollEnabled} keyboardShouldPersistTaps="handled">
      {options.map(({value, label, intlId}) => (
        <TouchableOpacity
          key={String(value)}
          accessibilityRole="checkbox"
          aria-checked={selected.includes(value)}
          disabled={disabled}
          onPress={() => toggle(value)}
          style={styles.row}
        >
          <Text type="BodyMRegular" intlId={label === undefined ? intlId : undefined} style={styles.label}>
            {label}
          </Text>
          {/* Pressing anywhere in the row toggles the checkbox, so the checkbox itself needs no focus. */}
          <InertView style={styles.box}>
            <CheckBox value={selected.includes(value)} disabled={disabled} />
          </InertView>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12},
  label: {flex: 1},
  box: {pointerEvents: 'none'},
});
