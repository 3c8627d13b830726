import sortBy from 'lodash/sortBy';
import {StyleSheet, View} from 'react-native';

import {ButtonText} from '../../components/buttons/ButtonText';
import {Separator} from '../../components/screen/Separator';
import type {ResponsibilityArea} from '../../gen/didodoVazaz/records/ResponsibilityArea';
import {Spinner, Text} from '../../uikit';
import {AreasSchedulesList, type AreasSchedulesListProps} from './AreasSchedulesList';

const intlIds = $tk.views.ResponsibilityAreasScreen.schedules;

interface AreasSchedulesHeaderProps {
  isAreaSelected: boolean;
  onResetSelectedAreaPress: () => void;
}

const AreasSchedulesHeader = ({isAreaSelected, onResetSelectedAreaPress}: AreasSchedulesHeaderProps) => (
  <View style={styles.header}>
    <Text type="HeadingS" style={styles.title} intlId={isAreaSelected ? intlIds.titleSelected : intlIds.title} />
    {isAreaSelected && <ButtonText variant="primary" intlId={intlIds.backToList} onPress={onResetSelectedAreaPress} />}
  </View>
);

interface AreasSchedulesProps extends AreasSchedulesListProps {
  isLoading: boolean;
  /** False until the areas have been loaded once. */
  isLoaded: boolean;
  onTryAgainPress: () => void;
  onResetSelectedAreaPress: () => void;
}

function getVisibleAreas(areas: readonly ResponsibilityArea[], selectedAreaId: number | null) {
  if (selectedAreaId !== null) return areas.filter(({id}) => id === selectedAreaId);
  return sortBy(areas, ({index}) => index ?? 0);
}

/** Lists areas with their drivers. If an area was pressed on the map, lists only that one. */
export function AreasSchedules({
  data,
  isLoading,
  isLoaded,
  onTryAgainPress,
  onResetSelectedAreaPress,
  ...listProps
}: AreasSchedulesProps) {
  const {selectedAreaId} = listProps;
  const visibleAreas = getVisibleAreas(data, selectedAreaId);
  return (
    <>
      <AreasSchedulesHeader
        isAreaSelected={selectedAreaId !== null}
        onResetSelectedAreaPress={onResetSelectedAreaPress}
      />
      <Separator noPadding />
      {isLoading && visibleAreas.length === 0 ? (
        <Spinner size={36} style={styles.spinner} />
      ) : isLoaded ? (
        <AreasSchedulesList data={visibleAreas} {...listProps} />
      ) : (
        <ButtonText variant="primary" intlId={$tk.actions.tryAgain} onPress={onTryAgainPress} style={styles.tryAgain} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 24,
    paddingBottom: 12,
  },
  title: {flex: 1},
  spinner: {alignSelf: 'center', marginTop: 24},
  tryAgain: {alignSelf: 'center', minHeight: 48, marginTop: 12},
});
