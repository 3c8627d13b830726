import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import type {RepairStatisticsDetailsParams} from '../../app/navigation/AppParamList';
import type {RepairSummary} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {StatisticsSummaryDetailCard, type StatisticsSummaryDetailCardProps} from './StatisticsSummaryDetailCard';

interface SummaryTileConfig extends Pick<StatisticsSummaryDetailCardProps, 'iconName' | 'titleIntlId'> {
  countField: keyof RepairSummary;
  route:
    | 'FixedIssuesStatisticsScreen'
    | 'UsedSparePartsStatisticsScreen'
    | 'MissingSparePartsStatisticsScreen'
    | 'FrozenRepairsScreen';
}

const intlIds = $tk.views.RepairStatisticsScreen;

const summaryTileConfigs: SummaryTileConfig[] = [
  {
    countField: 'fixed_issues',
    iconName: 'fixedIssues',
    titleIntlId: intlIds.fixedIssuesTitle,
    route: 'FixedIssuesStatisticsScreen',
  },
  {
    countField: 'used_spare_parts',
    iconName: 'usedParts',
    titleIntlId: intlIds.usedPartsTitle,
    route: 'UsedSparePartsStatisticsScreen',
  },
  {
    countField: 'logged_missing_spare_parts',
    iconName: 'missingParts',
    titleIntlId: intlIds.missingPartsTitle,
    route: 'MissingSparePartsStatisticsScreen',
  },
  {
    countField: 'vehicles_frozen_repairs',
    iconName: 'missingParts',
    titleIntlId: intlIds.frozenRepairsTitle,
    route: 'FrozenRepairsScreen',
  },
];

/** Shows two tiles per row. Tiles with a count of 0 are hidden. */
export function SummaryTiles({summary, params}: {summary: RepairSummary; params: RepairStatisticsDetailsParams}) {
  const {navigate} = useNavigation();
  return (
    <View style={styles.tiles}>
      {summaryTileConfigs.map(
        ({countField, route, ...tile}) =>
          summary[countField] !== 0 && (
            <View key={route} style={styles.half}>
              <StatisticsSummaryDetailCard
                {...tile}
                count={summary[countField]}
                onPress={() => navigate(route, params)}
              />
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // Together with the margin of each tile, this aligns the tiles with the cards.
  tiles: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 18, marginVertical: -6},
  half: {width: '50%'},
});
