import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {CityAreaIcon} from '../../components/map/areas/CityAreaIcon';
import type {RentalCityAreaType} from '../../gen/didodoVazaz/enums/RentalCityAreaType';
import type {CityArea} from '../../gen/didodoVazaz/records/CityArea';
import {selectCityAreasByType} from '../../rdx/cityArea/selectors';
import type {RootState} from '../../rdx/rootState';
import {Colors, Text} from '../../uikit';
import {TouchableOpacity} from '../../uikit/press/touchables';

interface CityAreasSelectItemProps {
  /** If omitted, the item represents the whole city. */
  area?: CityArea;
  isSelected: boolean;
  onPress: () => void;
}

const CityAreasSelectItem = ({area, isSelected, onPress}: CityAreasSelectItemProps) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={[styles.row, isSelected && styles.selected]}
  >
    {area && <CityAreaIcon area={area} />}
    <Text type="BodyMRegular" style={styles.name} intlId={area ? undefined : $tk.global.wholeCity}>
      {area?.name}
    </Text>
  </TouchableOpacity>
);

interface CityAreasSelectProps {
  cityAreasTypes: readonly RentalCityAreaType[];
  /** ID of the selected area, or null if the whole city is selected. */
  selected: number | null;
  onSelectedChange: (areaId: number | null) => void;
}

export function CityAreasSelect({cityAreasTypes, selected, onSelectedChange}: CityAreasSelectProps) {
  const areas = useSelector((state: RootState) => selectCityAreasByType(state, {types: cityAreasTypes}));
  return (
    <View accessibilityRole="radiogroup">
      <CityAreasSelectItem isSelected={selected === null} onPress={() => onSelectedChange(null)} />
      {areas.map(area => (
        <View key={area.id} style={styles.separated}>
          <CityAreasSelectItem
            area={area}
            isSelected={selected === area.id}
            onPress={() => onSelectedChange(area.id)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48, paddingVertical: 12, paddingHorizontal: 24},
  selected: {backgroundColor: Colors.bg.positiveSecondary},
  separated: {borderTopWidth: 1, borderTopColor: Colors.border.separator},
  name: {flexShrink: 1},
});
