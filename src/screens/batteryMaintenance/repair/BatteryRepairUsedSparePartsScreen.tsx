import {type RouteProp, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {useRequestStateEffect} from '../../../components/dialogs/useRequestStateEffect';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {useUnsavedSparePartCounts} from '../../../components/spareParts/useUnsavedSparePartCounts';
import {batteryLogUsedSparePartsAsyncAction} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectBatterySparePartsUsageCount,
  selectIsBatteryGetAvailableSparePartListInProgress,
  selectIsBatteryLogUsedSparePartsInProgress,
  selectIsBatteryUsedPartsReportLoaded,
  selectIsBatteryUsedPartsReportLoading,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {FooterWithSubmitButton} from '../FooterWithSubmitButton';
import {LoadSparePartsErrorDialog, LogPartsOrEndRepairErrorDialog} from './BatteryPartsErrorDialogs';
import {BatteryRepairSparePartRow} from './BatteryRepairSparePartRow';
import {useBatteryDetailsForService} from './useBatteryDetailsForService';
import {useBatterySparePartCountsReloadDialog} from './useBatterySparePartCountsReloadDialog';
import {useLoadBatterySpareParts} from './useLoadBatterySpareParts';

/** Lets the mechanic enter counts for all available spare parts and submit them together. */
export function BatteryRepairUsedSparePartsScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const {params} = useRoute<RouteProp<AppParamList, 'BatteryMaintenanceRepairUsedSparePartsScreen'>>();
  const {details} = useBatteryDetailsForService(params.scannedBatteryCode);
  const batteryId = details?.battery_state.battery_id;
  const parts = useSelector(selectBatteryGetAvailableSparePartList) ?? [];
  const isListLoading = useSelector(selectIsBatteryGetAvailableSparePartListInProgress);
  const isReportLoading = useSelector(selectIsBatteryUsedPartsReportLoading);
  const isReportLoaded = useSelector(selectIsBatteryUsedPartsReportLoaded);
  const logRequest = useSelector(selectBatteryLogUsedSparePartsState);
  const isLogging = useSelector(selectIsBatteryLogUsedSparePartsInProgress);
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const {spareParts, items, increase, decrease} = useUnsavedSparePartCounts(
    parts.map(part => ({...part, count: logged[part.id] ?? 0})),
    !isReportLoaded,
  );
  // After a lost response, keep showing the counts, so that the worker can submit them again.
  const areCountsUncertain = useBatterySparePartCountsReloadDialog(batteryId);
  const canCount = isReportLoaded || areCountsUncertain;

  const load = useLoadBatterySpareParts();
  useEffect(() => {
    if (batteryId) load(batteryId);
  }, [batteryId, load]);

  const [isSubmitted, setIsSubmitted] = useState(false);
  const submit = () => {
    if (!batteryId || isLogging || isSubmitted) return;
    setIsSubmitted(true);
    dispatch(batteryLogUsedSparePartsAsyncAction.request({battery_id: batteryId, items}));
  };
  useRequestStateEffect({
    requestState: logRequest,
    // The repair card behind this screen saves counts as well. Go back only after this screen's own request.
    onSuccess: () => isSubmitted && navigation.goBack(),
    onError: () => setIsSubmitted(false),
  });
  return (
    <AppScreen navigation={navigation} headingIntlId={$tk.views.BatteryMaintenanceRepairUsedSparePartsScreen.title}>
      <View style={styles.content}>
        <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
          {canCount &&
            spareParts.map((item, index) => (
              <BatteryRepairSparePartRow
                key={item.id}
                item={item}
                count={item.count}
                onIncrement={increase}
                onDecrement={decrease}
                noBorder={index === spareParts.length - 1}
              />
            ))}
        </ScrollView>
        <FooterWithSubmitButton
          isDone={false}
          isInProgress={isLogging}
          isDisabled={!items.length || !canCount}
          submitIntlId={$tk.actions.submit}
          onSubmitPress={submit}
        />
        {(isListLoading || isReportLoading || isLogging) && <LoadingOverlay />}
      </View>
      <LogPartsOrEndRepairErrorDialog />
      {!areCountsUncertain && <LoadSparePartsErrorDialog onDismiss={navigation.goBack} />}
    </AppScreen>
  );
}

const styles = StyleSheet.create({content: {flex: 1}, list: {paddingHorizontal: 24}});
