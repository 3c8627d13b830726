import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import {Section} from '../../components/screen/Section';
import {selectBatteryInventoryReportDetails} from '../../rdx/batteryInventory/reports/selectors';
import type {ReportKey} from '../../rdx/batteryInventory/reports/types';
import type {RootState} from '../../rdx/rootState';
import {Colors, Icon, Text} from '../../uikit';
import {formatDateTime} from '../../utils/formatDateTime';
import {useUserFullName} from '../../utils/hooks/useUserFullName';

const intlIds = $tk.views.BatteryInventoryReportDetailsScreen;

export const useReportDetails = ({reportId, reportType}: ReportKey) =>
  useSelector((state: RootState) => selectBatteryInventoryReportDetails(state, reportId, reportType));

export function SummarySection(props: ReportKey) {
  const details = useReportDetails(props);
  const fullName = useUserFullName({...details?.initiator, id: details?.initiator_id});
  if (!details) return null;
  return (
    <Section>
      <Text
        type="HeadingS"
        intlId={intlIds[props.reportType].screenTitle}
        intlValues={{id: String(props.reportId)}}
        accessibilityRole="header"
      />
      <View style={styles.summary}>
        <Icon name="user-filled" size={20} />
        <Text type="BodyMRegular" style={styles.name}>
          {fullName}
        </Text>
        <View style={styles.separator} />
        <Text type="BodyMRegular">{formatDateTime(details.created * 1000)}</Text>
      </View>
    </Section>
  );
}

export function BatteriesSection(props: ReportKey) {
  const details = useReportDetails(props);
  if (!details) return null;
  const rows = [
    {
      intlId: intlIds.fields.emptyBatteries,
      iconName: 'battery-empty',
      color: Colors.content.dangerSecondary,
      count: details.discharged_batteries,
    },
    {
      intlId: intlIds.fields.fullBatteries,
      iconName: 'battery-full',
      color: Colors.content.actionSecondary,
      count: details.charged_batteries,
    },
    {
      intlId: intlIds.fields.faultyBatteries,
      iconName: 'battery-faulty',
      color: Colors.content.secondary,
      count: details.damaged_batteries,
    },
  ] as const;
  return (
    <Section style={styles.rows}>
      {rows.map(
        ({intlId, iconName, color, count}) =>
          !!count && (
            <View key={intlId} style={styles.row}>
              <Text type="BodyMRegular" style={styles.label} intlId={intlId} />
              <Icon name={iconName} size={24} color={color} />
              <Text type="BodyMAccent">{count}</Text>
            </View>
          ),
      )}
    </Section>
  );
}

export function CommentSection(props: ReportKey) {
  const details = useReportDetails(props);
  return (
    <Section isLast>
      <View style={styles.comment}>
        <Text type="BodySRegular" color={Colors.content.secondary} intlId={intlIds.fields.comment} />
        <Text type="BodyMRegular">{details?.comment}</Text>
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  summary: {flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8},
  name: {flexShrink: 1},
  separator: {width: 1, height: 16, backgroundColor: Colors.border.separator},
  rows: {gap: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  label: {flex: 1},
  comment: {gap: 4, padding: 16, borderRadius: 8, backgroundColor: Colors.bg.neutralSecondary},
});
