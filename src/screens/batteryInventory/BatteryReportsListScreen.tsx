import {useFocusEffect, useNavigation} from '@react-navigation/native';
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
  selectAreBatteryInventoryReportsUpToDate,
  selectBatteryInventoryReportDetailsError,
  selectBatteryInventoryReports,
  selectBatteryInventoryReportsLoadError,
  selectIsBatteryInventoryReportsLoading,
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

const emptyBatteryReportList: BatteryInventoryReportListItem[] = [];

/**
 * The return button is always disabled here, because a return belongs to a pickup. Each pickup in the list has its own
 * return button.
 */
const MainActionsBar = ({onAddPress}: {onAddPress: () => void}) => (
  <View style={styles.actions}>
    <PickupButton styles={styles.action} onPress={onAddPress} />
    <ReturnButton styles={styles.action} isEnabled={false} />
  </View>
);

/**
 * Message for an empty list. Shown only if the list is up to date. Otherwise, the worker might file a report that
 * already exists.
 */
function ReportsPlaceholder() {
  const isUpToDate = useSelector(selectAreBatteryInventoryReportsUpToDate);
  if (!isUpToDate) return null;
  return (
    <Text
      color={Colors.content.primary}
      style={styles.placeholder}
      intlId={$tk.views.BatteryInventoryReportsList.placeholder.message}
    />
  );
}

export function BatteryReportsListScreen() {
  const dispatch = useDispatch();
  const {getState} = useStore<RootState>();
  const navigation = useNavigation();
  const reports = useSelector(selectBatteryInventoryReports) ?? emptyBatteryReportList;
  const isLoading = useSelector(selectIsBatteryInventoryReportsLoading);
  const isManager = useSelector(isUserManager);
  const loadError = useSelector(selectBatteryInventoryReportsLoadError);
  const detailsError = useSelector(selectBatteryInventoryReportDetailsError);
  const {action: confirm, dialog} = useConfirmAction();

  const load = useCallback(() => void dispatch(loadBatteryInventoryReportsAsyncAction.request()), [dispatch]);
  useMount(load);
  // Screens on top of the list may have tried to reload it and failed. Try again when the worker returns.
  useFocusEffect(
    useCallback(() => {
      const state = getState();
      if (!selectAreBatteryInventoryReportsUpToDate(state) && !selectIsBatteryInventoryReportsLoading(state)) load();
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
        error={loadError}
        onDismiss={() => dispatch(dismissLoadBatteryInventoryReportsErrorAction())}
      />
      <DismissibleErrorDialog
        error={detailsError}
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
