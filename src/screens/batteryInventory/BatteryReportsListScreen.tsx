import {useFocusEffect, useIsFocused, useNavigation} from '@react-navigation/native';
import {useCallback} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {AppScreen} from '../../components/screen/AppScreen';
import {
  dismissLoadBatteryInventoryReportDetailsErrorAction,
  dismissLoadBatteryInventoryReportsErrorAction,
  loadBatteryInventoryReportsAsyncAction,
} from '../../rdx/batteryInventory/reports/actions';
import {
  selectBatteryInventoryReportDetailsError,
  selectBatteryInventoryReports,
  selectBatteryInventoryReportsLoadError,
  selectIsBatteryInventoryReportsLoading,
  selectIsBatteryInventoryReportsUpToDate,
} from '../../rdx/batteryInventory/reports/selectors';
import {type BatteryInventoryReportListItem, ReportType} from '../../rdx/batteryInventory/reports/types';
import {isUserManager} from '../../rdx/profile/selectors';
import type {RootState} from '../../rdx/rootState';
import {Colors, Text} from '../../uikit';
import {useMount} from '../../utils/hooks/useMount';
import {LoadMoreButton} from './LoadMoreButton';
import {ReportsList} from './ReportsList';
import type {ReportsListItemHandlers} from './ReportsListItem';
import {PickupButton, ReturnButton} from './TileButton';
import {useConfirmAction} from './useConfirmAction';

const emptyReports: BatteryInventoryReportListItem[] = [];

/** A return is filed against a pickup, so its own button stands in each row. */
const MainActionsBar = ({onAddPress}: {onAddPress: () => void}) => (
  <View style={styles.actions}>
    <PickupButton styles={styles.action} onPress={onAddPress} />
    <ReturnButton styles={styles.action} isEnabled={false} />
  </View>
);

/** Says so only when it is known: the worker would file a report again that is there already. */
const ReportsPlaceholder = () =>
  useSelector(selectIsBatteryInventoryReportsUpToDate) && (
    <Text
      color={Colors.content.primary}
      style={styles.placeholder}
      intlId={$tk.views.BatteryInventoryReportsList.placeholder.message}
    />
  );

export function BatteryReportsListScreen() {
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();
  const navigation = useNavigation();
  // A form or a card in front tells its own errors, and loads the list by the way.
  const isFocused = useIsFocused();
  const reports = useSelector(selectBatteryInventoryReports) ?? emptyReports;
  const isLoading = useSelector(selectIsBatteryInventoryReportsLoading);
  const isManager = useSelector(isUserManager);
  const loadError = useSelector(selectBatteryInventoryReportsLoadError);
  const detailsError = useSelector(selectBatteryInventoryReportDetailsError);
  const {action: confirm, dialog} = useConfirmAction();

  const load = useCallback(() => void dispatch(loadBatteryInventoryReportsAsyncAction.request()), [dispatch]);
  useMount(load);
  // A form or a card that was in front may have asked for the list in vain.
  useFocusEffect(
    useCallback(() => {
      const state = getState();
      if (!selectIsBatteryInventoryReportsUpToDate(state) && !selectIsBatteryInventoryReportsLoading(state)) load();
    }, [getState, load]),
  );

  const createReturn = useCallback(
    (reportId: number) =>
      navigation.navigate('BatteryInventoryCreateReportScreen', {reportType: ReportType.RETURN, reportId}),
    [navigation],
  );
  const openDetails = useCallback<ReportsListItemHandlers['onReportPress']>(
    ({id, type, ...rest}) =>
      navigation.navigate('BatteryInventoryReportDetailsScreen', {reportId: id, reportType: type, ...rest}),
    [navigation],
  );
  const edit = useCallback<ReportsListItemHandlers['onEditPress']>(
    (reportId, reportType) => navigation.navigate('BatteryInventoryEditReportScreen', {reportId, reportType}),
    [navigation],
  );

  return (
    <>
      <AppScreen headingIntlId={$tk.screenTitles.batteryInventoryReports} navigation={navigation}>
        <MainActionsBar
          onAddPress={() => navigation.navigate('BatteryInventoryCreateReportScreen', {reportType: ReportType.PICKUP})}
        />
        <ReportsList
          reports={reports}
          groupByDateAndUser={isManager}
          refreshing={isLoading}
          onRefresh={load}
          onReturnPress={createReturn}
          onReportPress={openDetails}
          onEditPress={edit}
          onConfirmPress={confirm}
          footer={LoadMoreButton}
          placeholder={ReportsPlaceholder}
        />
      </AppScreen>
      {dialog}
      <DismissibleErrorDialog
        error={isFocused ? loadError : null}
        onDismiss={() => dispatch(dismissLoadBatteryInventoryReportsErrorAction())}
      />
      <DismissibleErrorDialog
        error={isFocused ? detailsError : null}
        onDismiss={() => dispatch(dismissLoadBatteryInventoryReportDetailsErrorAction())}
      />
    </>
  );
}

const styles = StyleSheet.create({
  actions: {flexDirection: 'row', gap: 24, paddingHorizontal: 24, paddingVertical: 12},
  action: {flex: 1},
  placeholder: {marginVertical: 24, fontSize: 18, textAlign: 'center'},
});
