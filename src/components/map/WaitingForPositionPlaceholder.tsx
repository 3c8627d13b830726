import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';

import {openAppSettings} from '../../platform/openAppSettings';
import {getCurrentPositionBySensorAction} from '../../rdx/position/actions';
import {Colors, Text} from '../../uikit';
import {ButtonText} from '../buttons/ButtonText';

export function WaitingForPositionPlaceholder() {
  const dispatch = useDispatch();
  const openSettings = () => {
    if (!openAppSettings()) dispatch(getCurrentPositionBySensorAction());
  };
  return (
    <View style={styles.area}>
      <Text type="BodyMRegular" style={styles.text} intlId={$tk.global.waitingForLocation} />
      <ButtonText variant="primary" intlId={$tk.actions.openSettings} onPress={openSettings} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: Colors.layer.floor1,
  },
  text: {textAlign: 'center'},
});
