import {FlatList, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {RefreshControl} from '../../../components/screen/RefreshControl';
import {Separator} from '../../../components/screen/Separator';
import type {RepairHistoryEntry} from '../../../gen/didodoVazaz/records/RepairHistoryEntry';
import {getRepairHistoryAction} from '../../../rdx/service/repairHistory/actions';
import {selectIsLoadingRepairHistory} from '../../../rdx/service/repairHistory/selectors';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {Colors, Icon, Text} from '../../../uikit';
import {useUserFullName} from '../../../utils/hooks/useUserFullName';
import {RepairHistoryItemDate} from './RepairHistoryItemDate';

function RepairHistoryItem({entry}: {entry: RepairHistoryEntry}) {
  const {created, charger_firstname: first_name, charger_lastname: last_name, external_id: id, issues} = entry;
  const mechanic = useUserFullName({first_name, last_name, id});
  return (
    <>
      <View style={styles.entry}>
        <Icon name="repair-done" size={24} color={Colors.content.primary} />
        <View style={styles.texts}>
          <Text
            type="BodyMAccent"
            intlId={$tk.views.RepairHistoryScreen.fixedIssuesText}
            intlValues={{amount: issues.length}}
          />
          <Text type="BodyMRegular">{mechanic}</Text>
          <RepairHistoryItemDate timeStamp={created} />
          {issues.map(({name, display_name, comment}, index) => (
            <View key={index}>
              {index > 0 && <Separator noPadding />}
              <View style={styles.issue}>
                <Text type="BodyMRegular">{display_name || name}</Text>
                {comment && (
                  <Text type="BodySRegular" color={Colors.content.secondary}>
                    {comment}
                  </Text>
                )}
              </View>
            </View>
          ))}
        </View>
      </View>
      <Separator noPadding />
    </>
  );
}

export function RepairHistoryList({repairHistory}: {repairHistory: readonly RepairHistoryEntry[]}) {
  const dispatch = useDispatch();
  const uuid = useSelector(selectReportedVehicle)?.uuid;
  const isLoading = useSelector(selectIsLoadingRepairHistory);
  const refresh = () => {
    if (uuid) dispatch(getRepairHistoryAction(uuid));
  };
  return (
    <FlatList
      data={repairHistory}
      keyExtractor={({created}, index) => `${created}-${index}`}
      renderItem={({item}) => <RepairHistoryItem entry={item} />}
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refresh} />}
    />
  );
}

const styles = StyleSheet.create({
  entry: {flexDirection: 'row', gap: 16, paddingHorizontal: 24, paddingVertical: 16},
  texts: {flex: 1},
  issue: {paddingVertical: 8},
});
