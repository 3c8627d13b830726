import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useSelector} from 'react-redux';

import {selectShouldScanBeforeCollect} from '../../rdx/collection/collectVehicle/selectors';
import {selectSelectedLostVehicle} from '../../rdx/collection/selectors';
import {
  selectIsSelectedVehicleDead,
  selectSelectedVehicleDetails,
  selectSelectedVehicleId,
} from '../../rdx/vehicle/selectors';
import {Colors} from '../../uikit';
import {ButtonLarge} from '../buttons/ButtonLarge';
import {Footer} from '../screen/Footer';
import {getCollapsedPanelHeight} from '../sheets/getPanelHeight';
import {CollectionVehicleTasksActions} from './CollectionVehicleTasksActions';
import {LostVehicleActions} from './LostVehicleActions';
import {useMainActions} from './useMainActions';

interface CollectionMainActionsProps {
  /** `minimizedHeight` of a sheet that is open while no vehicle is selected. The scan button is placed above it. */
  sheetHeight?: number;
}

/**
 * Buttons at the bottom of a map. Shows the scan button until the selected vehicle has been scanned, and then the
 * actions for that vehicle.
 */
export function CollectionMainActions({sheetHeight}: CollectionMainActionsProps) {
  const {scan, collect, swapBattery, rebalance, rebalanceInProgress, replaceLicensePlate, repairOnStreet} =
    useMainActions();
  const {bottom} = useSafeAreaInsets();
  const selectedId = useSelector(selectSelectedVehicleId);
  const vehicleDetails = useSelector(selectSelectedVehicleDetails);
  const isLost = Boolean(useSelector(selectSelectedLostVehicle));
  const isDead = useSelector(selectIsSelectedVehicleDead);
  const shouldScan = useSelector(selectShouldScanBeforeCollect);

  if (isLost && vehicleDetails?.uuid && shouldScan) {
    return (
      <View style={[styles.bottom, styles.aboveSheet]}>
        <Footer>
          <LostVehicleActions vehicleUuid={vehicleDetails.uuid} onScanIntent={scan} />
        </Footer>
      </View>
    );
  }
  if (selectedId === null || shouldScan) {
    const coveredHeight = selectedId === null && sheetHeight ? getCollapsedPanelHeight({bottom}, sheetHeight) : bottom;
    return (
      <View style={[styles.bottom, styles.scan, {bottom: coveredHeight + 8}, selectedId !== null && styles.aboveSheet]}>
        <ButtonLarge
          intlId={$tk.views.CollectionMapScreen.scan}
          iconName="qr-code"
          color={Colors.bg.positivePrimary}
          onPress={scan}
          testID={$tid.components.VehicleActionButton.scanButton}
        />
      </View>
    );
  }
  if (isDead || !vehicleDetails) return null;
  return (
    <View style={[styles.bottom, styles.aboveSheet]}>
      <Footer>
        <CollectionVehicleTasksActions
          vehicleDetails={vehicleDetails}
          onCollectIntent={collect}
          onRebalanceIntent={rebalance}
          onRebalanceInProgressIntent={rebalanceInProgress}
          onSwapIntent={swapBattery}
          onLicensePlateReplacementIntent={replaceLicensePlate}
          onOnStreetRepairIntent={repairOnStreet}
        />
      </Footer>
    </View>
  );
}

const styles = StyleSheet.create({
  bottom: {position: 'absolute', left: 0, right: 0, bottom: 0},
  scan: {marginHorizontal: 12},
  aboveSheet: {zIndex: 1, elevation: 4},
});
