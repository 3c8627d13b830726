import {useState} from 'react';
import {StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Icon, type IconName, Text} from '../../uikit';

const intlIds = $tk.views.OnStreetRepairInspectScreen.repairSelector;

interface RepairTypeTileProps {
  iconName: IconName;
  iconColor: string;
  intlId: string;
  isSelected?: boolean;
  onPress: () => void;
}

const RepairTypeTile = ({iconName, iconColor, intlId, isSelected = false, onPress}: RepairTypeTileProps) => (
  <TouchableArea onPress={onPress} style={[styles.tile, isSelected && styles.selectedTile]}>
    <Icon name={iconName} size={40} color={iconColor} />
    <Text type="BodyMAccent" style={styles.label} intlId={intlId} />
  </TouchableArea>
);

interface OnStreetRepairTypeSelectorProps {
  onSelect: (canFix: boolean) => void;
}

export function OnStreetRepairTypeSelector({onSelect}: OnStreetRepairTypeSelectorProps) {
  const [canFix, setCanFix] = useState(false);
  return (
    <View style={styles.row}>
      <RepairTypeTile
        iconName="circle-times-filled"
        iconColor={Colors.red500}
        intlId={intlIds.canNotFix}
        onPress={() => onSelect(false)}
      />
      <RepairTypeTile
        iconName="circle-check-filled"
        iconColor={Colors.content.positivePrimary}
        intlId={intlIds.canFix}
        isSelected={canFix}
        onPress={() => {
          setCanFix(true);
          onSelect(true);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, paddingHorizontal: 18},
  tile: {
    flex: 1,
    minHeight: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Colors.border.separator,
  },
  selectedTile: {borderColor: Colors.bg.positivePrimary, backgroundColor: Colors.bg.positiveSecondary},
  label: {textAlign: 'center'},
});
