import {type RouteProp, useRoute} from '@react-navigation/native';
import {useCallback} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../app/navigation/AppParamList';
import {BaseRowTextComponent} from '../../components/rows/BaseRowTextComponent';
import type {StatisticsSparePartItem} from '../../gen/didodoVazaz/records/MechanicStatistics';
import type {RootState} from '../../rdx/rootState';
import {getMechanicRepairSession} from '../../rdx/statistics/mechanic/actions';
import {
  selectMechanicRepairSession,
  selectMechanicRepairSessionError,
  selectMechanicRepairSessionIsLoading,
} from '../../rdx/statistics/mechanic/selectors';
import {Colors, Text} from '../../uikit';
import {FixedIssuesList} from './FixedIssuesList';
import {MechanicRow} from './MechanicRow';
import {StatisticsDetailsLayout} from './StatisticsDetailsLayout';
import {StatitisticsDetailsHeader} from './StatitisticsDetailsHeader';

const intlIds = $tk.views.VehicleRepairStatisticsScreen;

const SparePartsSection = ({titleIntlId, parts}: {titleIntlId: string; parts: readonly StatisticsSparePartItem[]}) =>
  parts.length > 0 && (
    <View>
      <Text type="HeadingS" intlId={titleIntlId} intlValues={{sparePartCount: parts.length}} />
      {parts.map(({item_id, item_name, item_code, quantity}) => (
        <BaseRowTextComponent
          key={item_id}
          textExtra={`${quantity} x ${item_name}`}
          textSecondary={item_code}
          textSecondaryColor={Colors.content.secondary}
        />
      ))}
    </View>
  );

/** Shows the details of a single repair. */
export function VehicleRepairStatisticsScreen() {
  const dispatch = useDispatch();
  const {serviceActionId, vehicleUuid} = useRoute<RouteProp<AppParamList, 'VehicleRepairStatisticsScreen'>>().params;
  const session = useSelector((state: RootState) => selectMechanicRepairSession(state, serviceActionId));
  const isLoading = useSelector((state: RootState) => selectMechanicRepairSessionIsLoading(state, serviceActionId));
  const error = useSelector((state: RootState) => selectMechanicRepairSessionError(state, serviceActionId));
  const load = useCallback(
    () => dispatch(getMechanicRepairSession.request({service_action_id: serviceActionId})),
    [dispatch, serviceActionId],
  );
  return (
    <StatisticsDetailsLayout heading={vehicleUuid} load={load} isLoading={isLoading} error={error}>
      {session && (
        <ScrollView contentContainerStyle={styles.content}>
          <View>
            <StatitisticsDetailsHeader
              startTime={session.session_started_ts * 1000}
              endTime={session.session_ended_ts ? session.session_ended_ts * 1000 : undefined}
            />
            <MechanicRow mechanic={session.mechanic} />
          </View>
          <FixedIssuesList count={session.fixed_issues_list.length} issues={session.fixed_issues_list} />
          <SparePartsSection titleIntlId={intlIds.usedSparePartsTitle} parts={session.used_spare_parts_list} />
          <SparePartsSection titleIntlId={intlIds.missingSparePartsTitle} parts={session.missing_spare_parts_list} />
        </ScrollView>
      )}
    </StatisticsDetailsLayout>
  );
}

const styles = StyleSheet.create({content: {gap: 12, paddingHorizontal: 24, paddingVertical: 12}});
