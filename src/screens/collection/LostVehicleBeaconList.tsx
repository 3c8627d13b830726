import {BottomSheetScrollView} from '@gorhom/bottom-sheet';
import {Fragment} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';

import {getBeaconDistanceColor} from '../../components/beacons/getBeaconDistanceColor';
import {ButtonRoundIconCompact} from '../../components/buttons/ButtonRoundIconCompact';
import {Separator} from '../../components/screen/Separator';
import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import type {BeaconDetails} from '../../platform/beacons/beacons.types';
import {getBeaconProximity} from '../../rdx/bluetooth/beaconFunctions';
import {selectBeaconDetails} from '../../rdx/bluetooth/selectors';
import {handleMarkerClickAction} from '../../rdx/collection/actions';
import {selectLostVehiclesByBeacons} from '../../rdx/collection/selectors';
import type {RootState} from '../../rdx/rootState';
import {Colors, Icon, Text} from '../../uikit';

const intlIds = $tk.views.DetectedLostVehicles;
const RADAR_BUTTON_SIZE = 48;

interface ButtonVehicleBeaconRadarProps {
  vehicle: CollectableVehicle;
  beacon?: BeaconDetails;
}

function ButtonVehicleBeaconRadar({vehicle: {vehicle_id: id, name}, beacon}: ButtonVehicleBeaconRadarProps) {
  const {formatMessage} = useIntl();
  const dispatch = useDispatch();
  return (
    <ButtonRoundIconCompact
      iconName="radar"
      iconTint={Colors.white}
      iconBackgroundColor={getBeaconDistanceColor(beacon)}
      size={RADAR_BUTTON_SIZE}
      accessibilityLabel={formatMessage({id: $tk.iconButtons.findVehicle}, {name})}
      onPress={() => dispatch(handleMarkerClickAction(id))}
    />
  );
}

/** Each row selects its own beacon from the store, so a change in one beacon's signal re-renders only that row. */
function BeaconListItem({vehicle}: {vehicle: CollectableVehicle}) {
  const {name, iot_id: iotId = 0} = vehicle;
  const beacon = useSelector((state: RootState) => selectBeaconDetails(state, iotId));
  return (
    <View style={styles.row}>
      <Icon name="dead" size={24} />
      <Text type="BodyMAccent" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text
        type="BodyMRegular"
        color={Colors.content.secondary}
        intlId={$tk.global.vehicleDetails.proximity[getBeaconProximity(beacon)]}
      />
      <ButtonVehicleBeaconRadar vehicle={vehicle} beacon={beacon} />
    </View>
  );
}

/** Lists the lost vehicles whose beacons are in range. */
export function LostVehicleBeaconList({isBottomSheetScrollable}: {isBottomSheetScrollable: boolean}) {
  const vehicles = useSelector(selectLostVehiclesByBeacons);
  return (
    <BottomSheetScrollView scrollEnabled={isBottomSheetScrollable}>
      <View style={styles.header}>
        <Text type="HeadingS" style={styles.centred} intlId={intlIds.headerTitle} />
        <Text
          type="BodyMRegular"
          color={Colors.content.secondary}
          style={styles.centred}
          intlId={intlIds.headerDescription}
          intlValues={{count: vehicles.length}}
        />
      </View>
      {vehicles.map((vehicle, index) => (
        <Fragment key={vehicle.iot_id}>
          {index > 0 && <Separator />}
          <BeaconListItem vehicle={vehicle} />
        </Fragment>
      ))}
    </BottomSheetScrollView>
  );
}

const styles = StyleSheet.create({
  header: {alignItems: 'center', gap: 4, paddingHorizontal: 24, paddingBottom: 12},
  centred: {textAlign: 'center'},
  row: {height: 64, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 24},
  name: {flex: 1},
});
