import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectIsBatteryGetAvailableSparePartListInProgress,
  selectIsBatteryGetOpenUsedSparePartsInProgress,
  selectIsBatteryGetOpenUsedSparePartsSuccessful,
  selectIsBatteryLogUsedSparePartsInProgress,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {useSubmitOnce} from '../../../utils/hooks/useSubmitOnce';
import {FooterWithSubmitButton} from '../FooterWithSubmitButton';
import {LoadPartsErrorDialog, LogOrEndErrorDialog} from './BatteryPartsErrorDialogs';
import {BatteryRepairSparePartRow} from './BatteryRepairSparePartRow';
import {useBatteryCountsReloadDialog} from './useBatteryCountsReloadDialog';
import {useBatteryDetailsForService} from './useBatteryDetailsForService';
import {useBatterySparePartsTmpUsageCount} from './useBatterySparePartsTmpUsageCount';
import {useLoadBatteryParts} from './useLoadBatteryParts';

/** Counts any part of the warehouse for the repair, all in one log. */
export function BatteryRepairUsedSparePartsScreen() {
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<AppParamList, 'BatteryMaintenanceRepairUsedSparePartsScreen'>>();
  const {details} = useBatteryDetailsForService(params.scannedBatteryCode);
  const batteryId = details?.battery_state.battery_id;
  const parts = useSelector(selectBatteryGetAvailableSparePartList);
  const isListLoading = useSelector(selectIsBatteryGetAvailableSparePartListInProgress);
  const isReportLoading = useSelector(selectIsBatteryGetOpenUsedSparePartsInProgress);
  const isReportLoaded = useSelector(selectIsBatteryGetOpenUsedSparePartsSuccessful);
  const isLogging = useSelector(selectIsBatteryLogUsedSparePartsInProgress);
  const {tmpUsageCount, hasChanges, handleIncrement, handleDecrement, logChanges} = useBatterySparePartsTmpUsageCount(
    batteryId,
    {keepsFailed: true},
  );
  // After a lost answer the worker keeps what they have counted, and can send it again.
  const isInDoubt = useBatteryCountsReloadDialog(batteryId);
  const canCount = isReportLoaded || isInDoubt;

  const load = useLoadBatteryParts();
  useEffect(() => {
    if (batteryId) load(batteryId);
  }, [batteryId, load]);

  const {submitOnce, allowAgain, isSubmitted} = useSubmitOnce(logChanges);
  useRequestStateEffect({
    requestState: useSelector(selectBatteryLogUsedSparePartsState),
    // The card beneath logs too, and moves no screen.
    onSuccess: () => isSubmitted() && navigation.goBack(),
    onError: allowAgain,
  });
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.BatteryMaintenanceRepairUsedSparePartsScreen.title}>
      <View style={styles.content}>
        <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
          {canCount &&
            parts?.map((item, index) => (
              <BatteryRepairSparePartRow
                key={item.id}
                item={item}
                count={tmpUsageCount[item.id] ?? 0}
                onIncrement={handleIncrement}
                onDecrement={handleDecrement}
                noBorder={index === parts.length - 1}
              />
            ))}
        </ScrollView>
        <FooterWithSubmitButton
          isDone={false}
          isInProgress={isLogging}
          isDisabled={!hasChanges || !canCount}
          submitIntlId={$tk.actions.submit}
          onSubmitPress={() => {
            if (!isLogging) submitOnce();
          }}
        />
        {(isListLoading || isReportLoading) && <LoadingOverlay />}
      </View>
      <LogOrEndErrorDialog />
      {!isInDoubt && <LoadPartsErrorDialog onDismiss={navigation.goBack} />}
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}, list: {paddingHorizontal: 24}});
