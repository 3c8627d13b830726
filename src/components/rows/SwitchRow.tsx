import {type ComponentType, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {Colors, Text, Toggle} from '../../uikit';
import {InertView} from '../layers/InertView';
import {BaseRowComponent} from './BaseRowComponent';

interface SwitchRowProps<Id> {
  id: Id;
  titleText?: string;
  textSecondary?: string;
  /** Replaces the secondary text. */
  iconSecondary?: ReactNode;
  icon?: ReactNode;
  selected: boolean;
  disabled?: boolean;
  onPress?: (id: Id, selected: boolean) => void;
  onDisabledPress?: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
  /** Replaces the design kit's switch. */
  switchComponent?: ComponentType<{value: boolean; onChange: () => void}>;
}

export function SwitchRow<Id>({
  id,
  titleText,
  textSecondary,
  iconSecondary,
  icon,
  selected,
  disabled,
  onPress,
  onDisabledPress,
  style,
  switchComponent: Switch,
}: SwitchRowProps<Id>) {
  const change = () => {
    if (!disabled) onPress?.(id, !selected);
  };
  return (
    <BaseRowComponent
      isRow
      icon={icon}
      disabled={disabled}
      isChecked={selected}
      onPress={disabled ? () => onDisabledPress?.(id) : change}
      style={style}
      rightPart={
        // Pressing anywhere in the row toggles the switch, so the switch itself needs no focus.
        <InertView style={styles.switch}>
          {Switch ? (
            <Switch value={selected} onChange={change} />
          ) : (
            <Toggle value={selected} disabled={disabled} onValueChange={change} />
          )}
        </InertView>
      }
    >
      <Text type="BodyLRegular" numberOfLines={1} style={styles.title}>
        {titleText}
      </Text>
      {iconSecondary ??
        (textSecondary && (
          <Text type="BodyLRegular" color={Colors.content.secondary}>
            {textSecondary}
          </Text>
        ))}
    </BaseRowComponent>
  );
}

const styles = StyleSheet.create({title: {flexShrink: 1}, switch: {pointerEvents: 'none'}});
