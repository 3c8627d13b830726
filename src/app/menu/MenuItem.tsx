import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Icon, type IconName, Text} from '../../uikit';

interface MenuItemProps<Id extends string> {
  id: Id;
  intlId: string;
  iconName: IconName;
  onPress: (id: Id) => void;
  isSelected?: boolean;
  isEnabled?: boolean;
  /** Shows a red dot after the text. */
  highlighted?: boolean;
  afterText?: ReactNode;
  testID?: string;
}

const MENU_ITEM_HIT_SLOP = {top: 1, bottom: 1};

export function MenuItem<Id extends string>({
  id,
  intlId,
  iconName,
  onPress,
  isSelected = false,
  isEnabled = true,
  highlighted = false,
  afterText,
  testID,
}: MenuItemProps<Id>) {
  const color = isSelected ? Colors.content.positivePrimary : Colors.content.primary;
  return (
    <TouchableArea
      isEnabled={isEnabled}
      onPress={() => onPress(id)}
      testID={testID}
      hitSlop={MENU_ITEM_HIT_SLOP}
      style={[styles.row, isSelected && styles.selected]}
    >
      <Icon name={iconName} size={24} color={color} />
      <Text type="BodyLAccent" color={color} intlId={intlId} style={styles.text} />
      {afterText}
      {highlighted && <View style={styles.dot} />}
    </TouchableArea>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: 16,
    marginHorizontal: 8,
    borderRadius: 12,
    backgroundColor: Colors.layer.floor1,
  },
  text: {flexShrink: 1},
  selected: {backgroundColor: Colors.bg.positiveSecondary},
  dot: {width: 10, height: 10, borderRadius: 5, backgroundColor: Colors.bg.dangerPrimary},
});
