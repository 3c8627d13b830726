import {useIntl} from 'react-intl';
import {FlatList, StyleSheet} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Placeholder} from '../../components/screen/Placeholder';
import {Separator} from '../../components/screen/Separator';
import {HighlightedText} from '../../components/search/HighlightedText';
import {matchesSearch} from '../../components/search/matchesSearch';
import type {DriverProfile} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {Colors, Icon} from '../../uikit';
import {formatDriverName, useDriverName} from './useDriverName';

const intlIds = $tk.views.ResponsibilityAreaDriverSelectScreen;

interface DriverItemProps {
  driver: DriverProfile;
  searchValue?: string;
  onPress: () => void;
}

function DriverItem({driver, searchValue, onPress}: DriverItemProps) {
  const name = useDriverName(driver);
  return (
    <TouchableArea style={styles.row} onPress={onPress}>
      <HighlightedText type="BodyLRegular" style={styles.name} highlight={searchValue}>
        {name}
      </HighlightedText>
      <Icon name="arrow-right" size={24} color={Colors.content.secondary} />
    </TouchableArea>
  );
}

const DriversPlaceholder = ({searchValue}: {searchValue?: string}) =>
  searchValue ? (
    <Placeholder intlId={intlIds.noDriversPlaceholderWithSearch} intlValues={{searchValue}} />
  ) : (
    <Placeholder intlId={intlIds.noDriversPlaceholder} />
  );

interface DriversListProps {
  data: readonly DriverProfile[];
  searchValue?: string;
  onDriverPress: (driverId: number) => void;
}

export function DriversList({data, searchValue, onDriverPress}: DriversListProps) {
  const {formatMessage} = useIntl();
  const matchingDrivers = data.filter(driver => matchesSearch(searchValue, formatDriverName(driver, formatMessage)));
  return (
    <FlatList
      data={matchingDrivers}
      keyExtractor={({charger_id}) => String(charger_id)}
      renderItem={({item}) => (
        <DriverItem driver={item} searchValue={searchValue} onPress={() => onDriverPress(item.charger_id)} />
      )}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<DriversPlaceholder searchValue={searchValue} />}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: {flexGrow: 1},
  row: {minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, paddingHorizontal: 24},
  name: {flex: 1},
});
