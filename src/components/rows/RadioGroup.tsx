import {Fragment, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {Colors, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';
import {getExtendedTestID} from '../../utils/testID';
import {Separator} from '../screen/Separator';

interface RadioButtonProps {
  selected: boolean;
  style?: StyleProp<ViewStyle>;
}

export const RadioButton = ({selected, style}: RadioButtonProps) => (
  <View style={[styles.circle, selected && styles.selectedCircle, style]} />
);

export interface RadioGroupOption<Value> {
  value: Value;
  /** React key of the option. Only needed if its value doesn't convert to a unique string. */
  key?: string | number;
  label?: string;
  intlId?: string;
  /** Replaces the text. */
  customLabel?: ReactNode;
  textStyle?: StyleProp<TextStyle>;
}

interface RadioGroupProps<Value> {
  items: ReadonlyArray<RadioGroupOption<Value>>;
  selected?: Value;
  onSelect: (value: Value) => void;
  isLeftSide?: boolean;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const RadioGroup = <Value,>({
  items,
  selected,
  onSelect,
  isLeftSide = false,
  disabled,
  style,
  testID,
}: RadioGroupProps<Value>) => (
  <View accessibilityRole="radiogroup" style={style}>
    {items.map(({value, key, label, intlId, customLabel, textStyle}, index) => {
      const isSelected = value === selected;
      const circle = <RadioButton selected={isSelected} />;
      return (
        <Fragment key={String(key ?? value)}>
          {index > 0 && <Separator noPadding />}
          <TouchableOpacity
            accessibilityRole="radio"
            aria-checked={isSelected}
            disabled={disabled}
            onPress={() => {
              if (!isSelected) onSelect(value);
            }}
            style={[styles.row, !isLeftSide && styles.spread]}
            testID={testID || getExtendedTestID($tid.components.RadioGroup.rowItem, String(value))}
          >
            {isLeftSide && circle}
            {customLabel ?? (
              <Text
                type="BodyMRegular"
                color={Colors.content.primary}
                style={[styles.label, textStyle]}
                intlId={intlId}
              >
                {label}
              </Text>
            )}
            {!isLeftSide && circle}
          </TouchableOpacity>
        </Fragment>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  circle: {width: 24, height: 24, borderRadius: 12, borderWidth: 2, borderColor: Colors.border.separator},
  selectedCircle: {borderWidth: 7, borderColor: Colors.content.actionSecondary},
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12},
  spread: {justifyContent: 'space-between'},
  label: {flexShrink: 1},
});
