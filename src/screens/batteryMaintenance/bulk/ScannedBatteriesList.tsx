import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {RemoveButton} from '../../../components/buttons/RemoveButton';
import {Separator} from '../../../components/screen/Separator';
import {getBackendValueMessageId} from '../../../i18n/getBackendValueMessageId';
import {removeBatteryToChangeAction} from '../../../rdx/batteryInventory/batteryStates/actions';
import {selectBatteriesToChange} from '../../../rdx/batteryInventory/batteryStates/selectors';
import {Colors, Icon, Text} from '../../../uikit';
import type {ChangeBatteryStatesRequestStatus} from '../useChangeBatteryStates';

interface ScannedBatteriesListProps {
  /** Latest request. Its result is shown only for the batteries in that request, not for batteries scanned later. */
  send: Pick<ChangeBatteryStatesRequestStatus, 'batteries' | 'failedBatteries' | 'isDone' | 'isInProgress'>;
}

const includesBattery = (list: {battery_id: string}[], id: string) => list.some(({battery_id}) => battery_id === id);

export function ScannedBatteriesList({
  send: {batteries: sent, failedBatteries, isDone, isInProgress},
}: ScannedBatteriesListProps) {
  const dispatch = useDispatch();
  const batteries = useSelector(selectBatteriesToChange);
  const getStateColor = (id: string) => {
    if (!isDone || !includesBattery(sent, id)) return Colors.content.secondary;
    return includesBattery(failedBatteries, id) ? Colors.bg.dangerPrimary : Colors.content.actionPrimary;
  };
  return (
    <BottomSheetScrollView tabIndex={0}>
      {batteries.map(({battery_state: {battery_id: batteryId, state}}, index) => (
        <View key={batteryId}>
          {index > 0 && <Separator />}
          <View style={styles.row}>
            <Icon name="battery-full" size={30} color={Colors.content.primary} />
            <View style={styles.texts}>
              <Text type="BodyMRegular">{batteryId}</Text>
              <Text
                type="BodySRegular"
                color={getStateColor(batteryId)}
                intlId={getBackendValueMessageId($tk.global.batteryStates, state)}
              />
            </View>
            {!isInProgress && !isDone && (
              <RemoveButton onPress={() => dispatch(removeBatteryToChangeAction({batteryId}))} />
            )}
          </View>
        </View>
      ))}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 12, paddingHorizontal: 24},
  texts: {flex: 1},
});
