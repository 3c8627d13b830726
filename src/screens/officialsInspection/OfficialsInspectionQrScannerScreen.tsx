import {DrawerActions, useNavigation} from '@react-navigation/native';
import {StyleSheet, View} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {useDispatch, useSelector} from 'react-redux';

import {DismissibleErrorDialog} from '../../components/dialogs/DismissibleErrorDialog';
import {QrScannerBase} from '../../components/scanner/QrScannerBase';
import {Accent} from '../../components/screen/Accent';
import {AppBarTransparent} from '../../components/screen/AppBarTransparent';
import {ScreenTitleType} from '../../components/screen/ScreenTitle';
import {
  officialsInspectionDismissScanErrorAction,
  officialsInspectionScanAction,
} from '../../rdx/officialsInspection/actions';
import {selectOfficialsInspectionScanError} from '../../rdx/officialsInspection/selectors';
import {useMount} from '../../utils/hooks/useMount';

/** Finds the vehicle that stands in the way. */
export function OfficialsInspectionQrScannerScreen() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  const error = useSelector(selectOfficialsInspectionScanError);
  // Here, because a scan may also fail after the last visit.
  useMount(() => void dispatch(officialsInspectionDismissScanErrorAction()));
  return (
    <View style={styles.screen} testID={$tid.screens.CheckInScreen.view}>
      <QrScannerBase
        isScannerEnabled
        onVehicleIdentifierDataReceived={({vehicleHandle, byScanner}) =>
          dispatch(officialsInspectionScanAction.request({vehicleHandle, isScanned: byScanner}))
        }
      />
      <SafeAreaView edges={['top']} style={styles.bar}>
        <AppBarTransparent
          accent={Accent.LIGHT}
          headingType={ScreenTitleType.OfficialsInspection}
          onActionButtonPress={() => navigation.dispatch(DrawerActions.toggleDrawer())}
        />
      </SafeAreaView>
      <DismissibleErrorDialog error={error} onDismiss={() => dispatch(officialsInspectionDismissScanErrorAction())} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none'},
});
