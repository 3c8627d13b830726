import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef} from 'react';
import {StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {Section} from '../../../components/screen/Section';
import {
  batteryLogUsedSparePartsAsyncAction,
  batterySparePartClearUsageCountMapAction,
} from '../../../rdx/batteryInventory/maintenance/actions';
import {
  selectBatteryGetAvailableSparePartList,
  selectBatteryLogUsedSparePartsState,
  selectBatterySparePartsUsageCount,
  selectIsBatteryGetAvailableSparePartListInProgress,
  selectIsBatteryGetOpenUsedSparePartsInProgress,
  selectIsBatteryGetOpenUsedSparePartsSuccessful,
} from '../../../rdx/batteryInventory/maintenance/selectors';
import {NetworkRequestState} from '../../../rdx/helpers/requestState';
import {Button, Colors, Spinner, Text} from '../../../uikit';
import {useDebounce} from '../../../utils/hooks/useDebounce';
import {useLatest} from '../../../utils/hooks/useLatest';
import {useUnmount} from '../../../utils/hooks/useUnmount';
import {type BatteryDetailsProps, SectionTitle} from '../details/BatteryDetailsCard';
import {BatteryRepairSparePartRow} from './BatteryRepairSparePartRow';
import {useBatterySparePartsTmpUsageCount} from './useBatterySparePartsTmpUsageCount';

const texts = $tk.views.BatteryRepairUsedSparePartsSection;
const QUIET_MS = 500;

interface BatteryRepairUsedSparePartsSectionProps extends BatteryDetailsProps {
  /** The repair is to end: what waits is logged at once, then `onAllLogged` is called. */
  isEnding: boolean;
  onAllLogged: () => void;
  onLogFailure: () => void;
  /** The repair is ending or has ended. */
  isLocked: boolean;
}

/** The parts that the repair has used so far. A changed count is logged by itself, one log at a time. */
export function BatteryRepairUsedSparePartsSection({
  details,
  isEnding,
  onAllLogged,
  onLogFailure,
  isLocked,
}: BatteryRepairUsedSparePartsSectionProps) {
  const dispatch = useDispatch();
  const {navigate} = useNavigation();
  const parts = useSelector(selectBatteryGetAvailableSparePartList);
  const logged = useSelector(selectBatterySparePartsUsageCount);
  const isListLoading = useSelector(selectIsBatteryGetAvailableSparePartListInProgress);
  const isReportLoading = useSelector(selectIsBatteryGetOpenUsedSparePartsInProgress);
  const isReportLoaded = useSelector(selectIsBatteryGetOpenUsedSparePartsSuccessful);
  const {requestState: logState} = useSelector(selectBatteryLogUsedSparePartsState);
  const isLogging = logState === NetworkRequestState.STARTED;
  const {tmpUsageCount, hasChanges, handleIncrement, handleDecrement, logChanges, resetChanges} =
    useBatterySparePartsTmpUsageCount(details.battery_state.battery_id);

  // A log during a load of the report could be missing in it.
  const canLog = logState === NetworkRequestState.NOT_REQUESTED && !isReportLoading;
  const changesKey = JSON.stringify(tmpUsageCount);
  useDebounce(() => canLog && logChanges(), QUIET_MS, [canLog, changesKey, parts]);

  const latest = useLatest({logChanges, resetChanges, onAllLogged, onLogFailure});
  useEffect(() => {
    if (!isEnding || !canLog) return;
    if (hasChanges) latest.current.logChanges();
    else latest.current.onAllLogged();
  }, [isEnding, canLog, hasChanges, latest]);

  const previousLogState = useRef(logState);
  useEffect(() => {
    if (logState === NetworkRequestState.SUCCESS) dispatch(batteryLogUsedSparePartsAsyncAction.cancel());
    if (logState === NetworkRequestState.ERROR) latest.current.onLogFailure();
    // The worker has dismissed the error.
    if (logState === NetworkRequestState.NOT_REQUESTED && previousLogState.current === NetworkRequestState.ERROR) {
      latest.current.resetChanges();
    }
    previousLogState.current = logState;
  }, [logState, latest, dispatch]);
  useUnmount(() => {
    latest.current.logChanges();
    dispatch(batterySparePartClearUsageCountMapAction());
  });

  const rows = isReportLoaded ? (parts ?? []).filter(({id}) => (logged[id] ?? 0) > 0) : [];
  return (
    <Section>
      <SectionTitle intlId={$tk.views.BatteryInventoryBatteryDetailsCard.sections.usedSpareParts} />
      {isReportLoaded && parts && !rows.length && !isLogging && (
        <Text type="BodyMRegular" color={Colors.content.secondary} intlId={texts.noParts} />
      )}
      <Button
        type="Secondary"
        intlId={texts.addPart}
        style={styles.button}
        onPress={() =>
          navigate('BatteryMaintenanceRepairUsedSparePartsScreen', {scannedBatteryCode: details.scanned_code})
        }
      />
      {(isListLoading || isReportLoading || isLogging) && <Spinner size={36} />}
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
