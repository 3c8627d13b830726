import uniqBy from 'lodash/uniqBy';
import {type ComponentType, useMemo} from 'react';
import {FlatList, StyleSheet} from 'react-native';

import {RefreshControl} from '../../components/screen/RefreshControl';
import type {BatteryInventoryReportListItem} from '../../rdx/batteryInventory/reports/types';
import {DayGroupHeader, InitiatorGroupHeader} from './GroupHeaders';
import {groupReports, GroupReportsItemType, type ReportListEntry, toSortedReportListEntries} from './groupReports';
import {ReportsListItem, type ReportsListItemHandlers} from './ReportsListItem';

interface ReportsListProps extends ReportsListItemHandlers {
  reports: readonly BatteryInventoryReportListItem[];
  groupByDateAndUser: boolean;
  refreshing: boolean;
  onRefresh: () => void;
  footer: ComponentType;
  placeholder: ComponentType;
}

function getReportListEntryKey(item: ReportListEntry): string {
  if (item.type === GroupReportsItemType.REPORT) return `${item.type} ${item.report.pickup_report.id}`;
  return item.type === GroupReportsItemType.DAY
    ? `${item.type} ${item.day}`
    : `${item.type} ${item.day} ${item.initiatorId}`;
}

export function ReportsList({
  reports,
  groupByDateAndUser,
  refreshing,
  onRefresh,
  footer,
  placeholder,
  ...handlers
}: ReportsListProps) {
  const items = useMemo(() => {
    // A new pickup shifts older reports to the next page, so they are loaded again with that page. Only the first copy is
    // kept up to date.
    const uniqueReports = uniqBy(reports, ({pickup_report}) => pickup_report.id);
    return groupByDateAndUser ? groupReports(uniqueReports) : toSortedReportListEntries(uniqueReports);
  }, [reports, groupByDateAndUser]);
  return (
    <FlatList
      style={styles.list}
      data={items}
      keyExtractor={getReportListEntryKey}
      renderItem={({item}) => {
        if (item.type === GroupReportsItemType.DAY) return <DayGroupHeader day={item.day} />;
        if (item.type === GroupReportsItemType.INITIATOR) return <InitiatorGroupHeader {...item} />;
        return <ReportsListItem report={item.report} {...handlers} />;
      }}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={onRefresh} />}
      ListFooterComponent={footer}
      ListEmptyComponent={refreshing ? null : placeholder}
    />
  );
}

const styles = StyleSheet.create({list: {flex: 1}});
