import {useNavigation} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../../components/dialogs/DismissibleErrorDialog';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {RoundIcon} from '../../../components/RoundIcon';
import {AppScreen} from '../../../components/screen/AppScreen';
import {dismissRepairHistoryErrorAction, getRepairHistoryAction} from '../../../rdx/service/repairHistory/actions';
import {
  selectIsLoadingRepairHistory,
  selectIsRepairHistoryLoaded,
  selectRepairHistoryList,
  selectRepairHistoryRequestError,
} from '../../../rdx/service/repairHistory/selectors';
import {selectReportedVehicle} from '../../../rdx/service/vehicleAndReports/selectors';
import {Button, Colors, Text} from '../../../uikit';
import {RepairHistoryList} from './RepairHistoryList';

const intlIds = $tk.views.RepairHistoryScreen;

export function RepairHistoryScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const vehicle = useSelector(selectReportedVehicle);
  const repairHistory = useSelector(selectRepairHistoryList);
  const isLoading = useSelector(selectIsLoadingRepairHistory);
  const isLoaded = useSelector(selectIsRepairHistoryLoaded);
  const error = useSelector(selectRepairHistoryRequestError);
  const load = useCallback(() => {
    if (vehicle?.uuid) dispatch(getRepairHistoryAction(vehicle.uuid));
  }, [dispatch, vehicle]);
  useEffect(load, [load]);
  return (
    <AppScreen navigation={navigation} headingIntlId={intlIds.title}>
      {vehicle?.uuid && repairHistory.length > 0 ? (
        <RepairHistoryList repairHistory={repairHistory} />
      ) : (
        <View style={styles.empty}>
          {isLoading ? (
            <LoadingOverlay />
          ) : (
            <>
              <RoundIcon iconName="repair" iconBackgroundColor={Colors.bg.neutralSecondary} />
              {isLoaded ? (
                <Text type="BodyMRegular" intlId={intlIds.noDataMessage} />
              ) : (
                <Button type="SecondarySmall" intlId={$tk.actions.tryAgain} onPress={load} />
              )}
            </>
          )}
        </View>
      )}
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(dismissRepairHistoryErrorAction())} />
    </AppScreen>
  );
}

const styles = StyleSheet.create({empty: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16}});
