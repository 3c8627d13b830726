import {memo} from 'react';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import type {CollectableVehicle} from '../../gen/didodoVazaz/records/CollectableVehicle';
import {handleMarkerClickAction} from '../../rdx/collection/actions';
import {openNavigationAppAction} from '../../rdx/externalMapsApp/actions';
import {Colors, Text} from '../../uikit';
import type {Coordinates} from '../../utils/calculateDistance';
import {BatteryIcon} from '../buttons/BatteryIcon';
import {ButtonRoundIconCompact} from '../buttons/ButtonRoundIconCompact';
import {NavigationButton} from '../buttons/NavigationButton';
import {useZoomToPosition} from './useZoomToPosition';

export const VEHICLE_ROW_HEIGHT = 88;

interface VehicleListRowProps {
  vehicle: CollectableVehicle;
  userPosition: Coordinates | null;
}

export const VehicleListRow = memo(function VehicleListRow({vehicle, userPosition}: VehicleListRowProps) {
  const {formatMessage} = useIntl();
  const dispatch = useDispatch();
  const zoomToPosition = useZoomToPosition();
  const {vehicle_id: id, name = '', charge = 0, lat, lng} = vehicle;
  const target = lat && lng ? {lat, lng} : undefined;
  const locate = () => {
    dispatch(handleMarkerClickAction(id));
    if (target) zoomToPosition(target);
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text type="BodyLAccent" numberOfLines={1}>
          {name}
        </Text>
        <View style={styles.battery}>
          <BatteryIcon charge={charge} />
          <Text
            type="BodyMRegular"
            color={Colors.content.secondary}
            intlId={$tk.global.percentUnit}
            intlValues={{value: charge}}
          />
        </View>
      </View>
      {target && (
        <NavigationButton
          userPosition={userPosition}
          endPosition={target}
          iconName="nearme"
          onPress={() => dispatch(openNavigationAppAction({target, withDirection: true}))}
        />
      )}
      <ButtonRoundIconCompact
        iconName="pin"
        accessibilityLabel={formatMessage({id: $tk.iconButtons.showOnMap}, {name})}
        onPress={locate}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {height: VEHICLE_ROW_HEIGHT, paddingHorizontal: 24, flexDirection: 'row', alignItems: 'center', gap: 8},
  texts: {flex: 1},
  battery: {flexDirection: 'row', alignItems: 'center', gap: 4},
});
