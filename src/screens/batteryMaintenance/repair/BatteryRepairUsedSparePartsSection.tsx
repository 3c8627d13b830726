import {useNavigation} from '@react-navigation/native';
import {useEffect} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {Section} from '../../../components/screen/Section';
import {
  batteryLogUsedSparePartsAsyncAction,
  batterySparePartClearUsageCountMapAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectAreBatterySparePartsLoaded,
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectBatterySparePartsUsageCount,
  selectIsBatteryGetAvailableSparePartListInProgress,
  selectIsBatteryUsedPartsReportLoading,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import {Button, Colors, Spinner, Text} from '../../../uikit';
import {useDebounce} from '../../../utils/hooks/useDebounce';
import {useLatestRef} from '../../../utils/hooks/useLatestRef';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {type BatteryDetailsProps, SectionTitle} from '../details/BatteryDetailsCard';
import {BatteryRepairSparePartRow} from './BatteryRepairSparePartRow';
import type {useBatterySparePartsTmpUsageCount} from './useBatterySparePartsTmpUsageCount';

const intlIds = $tk.views.BatteryRepairUsedSparePartsSection;
const SPARE_PART_LOG_DEBOUNCE_MS = 500;

interface BatteryRepairUsedSparePartsSectionProps extends BatteryDetailsProps {
  counts: ReturnType<typeof useBatterySparePartsTmpUsageCount>;
  /** True while the repair is ending or has ended. */
  isLocked: boolean;
}

/** Lists the spare parts used in this repair. Changed counts are saved automatically, one request at a time. */
export function BatteryRepairUsedSparePartsSection({
  details,
  counts: {tmpUsageCount, handleIncrement, handleDecrement, logChanges, resetChanges},
  isLocked,
}: BatteryRepairUsedSparePartsSectionProps) {
  const dispatch = useDispatch();
  const {navigate} = useNavigation();
  const parts = useSelector(selectBatteryGetAvailableSparePartList);
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const isListLoading = useSelector(selectIsBatteryGetAvailableSparePartListInProgress);
  const isReportLoading = useSelector(selectIsBatteryUsedPartsReportLoading);
  const arePartsLoaded = useSelector(selectAreBatterySparePartsLoaded);
  const {requestState: logState} = useSelector(selectBatteryLogUsedSparePartsState);
  const isLogging = logState === NetworkRequestState.STARTED;
  const isFirstLoad = !arePartsLoaded && (isListLoading || isReportLoading);

  // Don't save counts while the saved counts are being reloaded. The response might not include the new counts, and
  // would replace them with the old ones.
  const canLog = logState === NetworkRequestState.NOT_REQUESTED && !isReportLoading;
  const changesKey = JSON.stringify(tmpUsageCount);
  useDebounce(() => canLog && logChanges(), SPARE_PART_LOG_DEBOUNCE_MS, [canLog, changesKey, parts]);

  useEffect(() => {
    if (logState === NetworkRequestState.SUCCESS) dispatch(batteryLogUsedSparePartsAsyncAction.cancel());
  }, [logState, dispatch]);
  const latest = useLatestRef({logChanges, resetChanges});
  useUnmount(() => {
    latest.current.logChanges();
    latest.current.resetChanges();
    dispatch(batterySparePartClearUsageCountMapAction());
  });

  const rows = arePartsLoaded ? (parts ?? []).filter(({id}) => (logged[id] ?? 0) > 0) : [];
  return (
    <Section>
      <SectionTitle intlId={$tk.views.BatteryInventoryBatteryDetailsCard.sections.usedSpareParts} />
      {arePartsLoaded && !rows.length && !isLogging && (
        <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIds.noParts} />
      )}
      <Button
        type="Secondary"
        intlId={intlIds.addPart}
        style={styles.button}
        onPress={() => {
          // The next screen starts from the server's counts, so save pending changes first.
          logChanges();
          navigate('BatteryMaintenanceRepairUsedSparePartsScreen', {scannedBatteryCode: details.scanned_code});
        }}
      />
      {(isFirstLoad || isLogging) && <Spinner size={36} />}
      {rows.map((item, index) => (
        <BatteryRepairSparePartRow
          key={item.id}
          item={item}
          count={tmpUsageCount[item.id] ?? 0}
          onIncrement={handleIncrement}
          onDecrement={handleDecrement}
          isLocked={isLocked}
          noBorder={index === rows.length - 1}
        />
      ))}
    </Section>
  );
}

const styles = StyleSheet.create({button: {marginVertical: 12}});
