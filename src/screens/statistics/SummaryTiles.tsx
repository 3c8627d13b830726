import {useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';

import type {RepairListScreenParams} from '../../app/navigation/AppParamList';
import type {RepairSummary} from '../../gen/didodoVazaz/records/MechanicStatistics';
import {StatisticsSummaryDetailCard, type StatisticsSummaryDetailCardProps} from './StatisticsSummaryDetailCard';

interface Tile extends Pick<StatisticsSummaryDetailCardProps, 'iconName' | 'titleIntlId'> {
  count: keyof RepairSummary;
  route:
    | 'FixedIssuesStatisticsScreen'
    | 'UsedSparePartsStatisticsScreen'
    | 'MissingSparePartsStatisticsScreen'
    | 'FrozenRepairsScreen';
}

const texts = $tk.views.RepairStatisticsScreen;

const tiles: Tile[] = [
  {
    count: 'fixed_issues',
    iconName: 'fixedIssues',
    titleIntlId: texts.fixedIssuesTitle,
    route: 'FixedIssuesStatisticsScreen',
  },
  {
    count: 'used_spare_parts',
    iconName: 'usedParts',
    titleIntlId: texts.usedPartsTitle,
    route: 'UsedSparePartsStatisticsScreen',
  },
  {
    count: 'logged_missing_spare_parts',
    iconName: 'missingParts',
    titleIntlId: texts.missingPartsTitle,
    route: 'MissingSparePartsStatisticsScreen',
  },
  {
    count: 'vehicles_frozen_repairs',
    iconName: 'missingParts',
    titleIntlId: texts.frozenRepairsTitle,
    route: 'FrozenRepairsScreen',
  },
];

/** Two to a row; those with nothing behind them are left out. */
export function SummaryTiles({summary, params}: {summary: RepairSummary; params: RepairListScreenParams}) {
  const {navigate} = useNavigation();
  return (
    <View style={styles.tiles}>
      {tiles.map(
        ({count, route, ...tile}) =>
          summary[count] !== 0 && (
            <View key={route} style={styles.half}>
              <StatisticsSummaryDetailCard {...tile} count={summary[count]} onPress={() => navigate(route, params)} />
            </View>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // The tiles' own margin brings them into line with the cards.
  tiles: {flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: 18, marginVertical: -6},
  half: {width: '50%'},
});
