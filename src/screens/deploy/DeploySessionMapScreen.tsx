import {DrawerActions, useNavigation} from '@react-navigation/native';
import {useIntl} from 'react-intl';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {ButtonIconSwitch} from '../../components/buttons/ButtonIconSwitch';
import {ButtonLarge} from '../../components/buttons/ButtonLarge';
import {MapProvider} from '../../components/map/MapProvider';
import {mapScreenStyle} from '../../components/mapScreen/mapScreenStyle';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {StatusBar} from '../../components/screen/StatusBar';
import {pollCollectedVehiclesStartAction, pollCollectedVehiclesStopAction} from '../../rdx/deploy/actions';
import {getIsCollectedVehiclesPollingSelector} from '../../rdx/deploy/selectors';
import {removeSelectedVehicleAction} from '../../rdx/vehicle/actions';
import {Colors} from '../../uikit';
import {DeploymentSessionMap} from './DeploymentSessionMap';

const ids = $tid.screens.DeploySessionMapScreen;

function CollectedVehiclesSwitch() {
  const dispatch = useDispatch();
  const isPolling = useSelector(getIsCollectedVehiclesPollingSelector);
  const toggle = (isOn: boolean) => {
    if (isOn) {
      dispatch(pollCollectedVehiclesStartAction());
    } else {
      dispatch(pollCollectedVehiclesStopAction());
      dispatch(removeSelectedVehicleAction());
    }
  };
  return (
    <ButtonIconSwitch
      iconName="scooter"
      backgroundColor={Colors.layer.floor1}
      value={isPolling}
      accessibilityLabel={useIntl().formatMessage({id: $tk.vehicleStatuses.collected})}
      style={styles.switch}
      onChange={toggle}
      testID={ids.switchVehiclesButton}
    />
  );
}

export function DeploySessionMapScreen() {
  const navigation = useNavigation();
  const {top, bottom} = useSafeAreaInsets();
  return (
    <MapProvider>
      <StatusBar themeBehaviour="default" />
      <View style={mapScreenStyle.screen} testID={ids.view}>
        <DeploymentSessionMap />
        <View style={[styles.bar, {paddingTop: top}]}>
          <AppBarTransparent
            accent={Accent.DARK}
            headingType={ScreenTitleType.Deployment}
            onActionButtonPress={() => navigation.dispatch(DrawerActions.openDrawer())}
          >
            <CollectedVehiclesSwitch />
          </AppBarTransparent>
        </View>
        <View style={[styles.scan, {bottom: bottom + 8}]}>
          <ButtonLarge
            isHighlight
            intlId={$tk.global.scan}
            iconName="qr-code"
            color={Colors.bg.promoPrimary}
            onPress={() => navigation.navigate('DeploySessionScannerScreen')}
            testID={$tid.components.VehicleActionButton.scanButton}
          />
        </View>
      </View>
    </MapProvider>
  );
}

const styles = StyleSheet.create({
  // Leaves room for the title on a narrow phone.
  switch: {paddingHorizontal: 12, gap: 8},
  scan: {position: 'absolute', left: 12, right: 12},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
