import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {getFixedIssuesAction} from '../../rdx/statistics/mechanic/actions';
import {
  selectIsMechanicStatisticsFixedIssuesLoading,
  selectMechanicStatisticsFixedIssuesError,
  selectMechanicStatisticsFixedIssuesItems,
  selectMechanicStatisticsFixedIssuesMechanic,
  selectMechanicStatisticsFixedIssuesTotal,
} from '../../rdx/statistics/mechanic/selectors';
import {FixedIssuesList} from './FixedIssuesList';
import {MechanicRow} from './MechanicRow';
import {StatisticsDetailsLayout} from './StatisticsDetailsLayout';
import {StatitisticsDetailsHeader} from './StatitisticsDetailsHeader';
import {useRepairListLoader} from './useRepairListLoader';

export function FixedIssuesStatisticsScreen() {
  const {load, ...period} = useRepairListLoader(getFixedIssuesAction.request);
  const issues = useSelector(selectMechanicStatisticsFixedIssuesItems);
  const mechanic = useSelector(selectMechanicStatisticsFixedIssuesMechanic);
  const total = useSelector(selectMechanicStatisticsFixedIssuesTotal);
  const isLoading = useSelector(selectIsMechanicStatisticsFixedIssuesLoading);
  const error = useSelector(selectMechanicStatisticsFixedIssuesError);
  return (
    <StatisticsDetailsLayout
      headingIntlId={$tk.views.FixedIssuesStatisticsScreen.title}
      load={load}
      isLoading={isLoading}
      error={error}
    >
      {issues && (
        <ScrollView contentContainerStyle={styles.content}>
          <View>
            <StatitisticsDetailsHeader {...period} />
            {mechanic && <MechanicRow mechanic={mechanic} />}
          </View>
          <FixedIssuesList withQuantities count={total} issues={issues} />
        </ScrollView>
      )}
    </StatisticsDetailsLayout>
  );
}

const styles = StyleSheet.create({content: {gap: 12, paddingHorizontal: 24, paddingVertical: 12}});
