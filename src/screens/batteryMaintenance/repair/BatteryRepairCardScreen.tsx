import {type RouteProp, useIsFocused, useNavigation, useRoute} from '@react-navigation/native';
import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import type {AppParamList} from '../../../app/navigation/AppParamList';
import {BottomModalWithButton} from '../../../components/modals/BottomModalWithButton';
import {LoadingOverlay} from '../../../components/modals/LoadingOverlay';
import {AppScreen} from '../../../components/screen/AppScreen';
import {RefreshControl} from '../../../components/screen/RefreshControl';
import {BatteryState} from '../../../gen/didodoVazaz/enums/BatteryState';
import {isCurrentAppStateActive} from '../../../rdx/appState/selectors';
import {
  batteryGetAvailableSparePartListAsyncAction,
  batteryGetOpenUsedSparePartsAsyncAction,
  batterySendToBeingServicedAsyncAction,
  batterySendToCollectedAsyncAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectAreBatterySparePartsLoaded,
  selectIsBatterySendToCollectedInProgress,
  selectIsBatterySendToCollectedSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {Colors} from '../../../uikit';
import {BatteryDetailsHeaderSection, BatteryDetailsSectionsBelowIssues} from '../details/BatteryDetailsCard';
import {LoadSparePartsErrorDialog, LogPartsOrEndRepairErrorDialog} from './BatteryPartsErrorDialogs';
import {BatteryRepairBottomActions} from './BatteryRepairBottomActions';
import {BatteryRepairIssuesSection} from './BatteryRepairIssuesSection';
import {BatteryRepairUsedSparePartsSection} from './BatteryRepairUsedSparePartsSection';
import {useBatteryDetailsForService, useLoadBatteryDetailsForService} from './useBatteryDetailsForService';
import {useBatterySparePartCountsReloadDialog} from './useBatterySparePartCountsReloadDialog';
import {useBatterySparePartsTmpUsageCount} from './useBatterySparePartsTmpUsageCount';
import {useLoadBatterySpareParts} from './useLoadBatterySpareParts';

interface BatteryRepairSuccessBottomModalProps {
  batteryId: string;
  isVisible: boolean;
  onConfirmPress: () => void;
}

function BatteryRepairSuccessBottomModal({batteryId, isVisible, onConfirmPress}: BatteryRepairSuccessBottomModalProps) {
  const intlIds = $tk.views.BatteryMaintenanceRepairSuccessBottomModal;
  return (
    <BottomModalWithButton
      isVisible={isVisible}
      iconName="check-strong"
      titleIntlId={intlIds.title}
      descriptionIntlId={intlIds.message}
      descriptionIntlValues={{batteryId}}
      buttonPrimaryTitleIntl={$tk.actions.done}
      onButtonPrimaryPress={onConfirmPress}
    />
  );
}

/** Main screen for repairing a battery. Shows its issues, used spare parts and buttons to start and end the repair. */
export function BatteryRepairCardScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isSeen = useSelector(isCurrentAppStateActive) && isFocused;
  const {
    params: {scannedBatteryCode},
  } = useRoute<RouteProp<AppParamList, 'BatteryMaintenanceRepairCardScreen'>>();
  const {details, isLoading} = useBatteryDetailsForService(scannedBatteryCode);
  const reloadDetails = useLoadBatteryDetailsForService(scannedBatteryCode);
  const loadParts = useLoadBatterySpareParts();
  const arePartsLoaded = useSelector(selectAreBatterySparePartsLoaded);
  const isEnding = useSelector(selectIsBatterySendToCollectedInProgress);
  const isEnded = useSelector(selectIsBatterySendToCollectedSuccessful);
  const batteryId = details?.battery_state.battery_id;
  const isBeingServiced = details?.battery_state.state === BatteryState.BEING_SERVICED;
  const counts = useBatterySparePartsTmpUsageCount(batteryId);
  useBatterySparePartCountsReloadDialog(batteryId);

  useEffect(
    () => () => {
      dispatch(batteryGetAvailableSparePartListAsyncAction.cancel());
      dispatch(batteryGetOpenUsedSparePartsAsyncAction.cancel());
      dispatch(batterySendToBeingServicedAsyncAction.cancel());
    },
    [batteryId, isBeingServiced, dispatch],
  );
  useEffect(
    // The store keeps a separate request state for each battery, and a reset action affects only the battery whose card
    // is open. So reset the state before the card closes, otherwise the old result would be shown on the next visit.
    () => navigation.addListener('beforeRemove', () => dispatch(batterySendToCollectedAsyncAction.cancel())),
    [navigation, dispatch],
  );
  useEffect(() => {
    // Reload the counts, because a colleague may have changed them while this card wasn't visible.
    if (isSeen && batteryId && isBeingServiced) loadParts(batteryId);
  }, [isSeen, batteryId, isBeingServiced, loadParts]);

  const refresh = () => {
    reloadDetails();
    if (batteryId && isBeingServiced) loadParts(batteryId);
  };
  return (
    <>
      <AppScreen navigation={navigation} headingIntlId={$tk.views.BatteryRepairCardScreen.title}>
        <View style={styles.content}>
          {details && (
            <>
              <ScrollView
                tabIndex={0}
                refreshControl={<RefreshControl refreshing={isLoading} onRefresh={refresh} />}
                style={styles.scroll}
                contentContainerStyle={styles.sections}
              >
                <BatteryDetailsHeaderSection details={details} />
                <BatteryRepairIssuesSection details={details} />
                {isBeingServiced && (
                  <BatteryRepairUsedSparePartsSection
                    details={details}
                    counts={counts}
                    isLocked={isEnding || isEnded}
                  />
                )}
                <BatteryDetailsSectionsBelowIssues details={details} />
              </ScrollView>
              <BatteryRepairBottomActions details={details} logCounts={counts.logChanges} />
            </>
          )}
          {isLoading && <LoadingOverlay />}
        </View>
      </AppScreen>
      {batteryId && (
        <BatteryRepairSuccessBottomModal batteryId={batteryId} isVisible={isEnded} onConfirmPress={navigation.goBack} />
      )}
      <LogPartsOrEndRepairErrorDialog />
      {!arePartsLoaded && <LoadSparePartsErrorDialog />}
    </>
  );
}

const styles = StyleSheet.create({
  content: {flex: 1},
  scroll: {flex: 1, backgroundColor: Colors.layer.floor0Grouped},
  sections: {flexGrow: 1},
});
