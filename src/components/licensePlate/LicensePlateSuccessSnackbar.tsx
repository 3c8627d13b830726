import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';

import {updateLicensePlateDismissSuccessBar} from '../../rdx/collection/licensePlateReplacement/actions';
import {SnackBar} from '../../uikit';
import {useMount} from '../../utils/hooks/useMount';
import {getPanelHeight} from '../sheets/getPanelHeight';

const SNACK_BAR_DURATION_MS = 3000;

export function LicensePlateSuccessSnackbar() {
  const dispatch = useDispatch();
  const insets = useSafeAreaInsets();
  useMount(() => {
    // Don't clear this timer on unmount: the success state must be reset even if the worker leaves the map first.
    setTimeout(() => dispatch(updateLicensePlateDismissSuccessBar()), SNACK_BAR_DURATION_MS);
  });
  return (
    <View style={[styles.place, {bottom: getPanelHeight(insets) + 48}]}>
      <SnackBar messageIntlId={$tk.views.LicensePlateQrScannerScreen.successSnackbarMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  place: {position: 'absolute', left: 16, right: 16, zIndex: 2, elevation: 5, pointerEvents: 'box-none'},
});
