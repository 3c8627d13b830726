import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors} from '../../uikit';
import {ButtonClose} from '../modals/ButtonClose';

export interface HandleBarProps {
  height: number;
  /** Rendered above the handle, which overlaps the bottom edge of the banner. */
  banner?: ReactNode;
  hideGrip?: boolean;
  onClosePress?: () => void;
  inModal?: boolean;
}

export const HandleBar = ({height, banner, hideGrip, onClosePress, inModal}: HandleBarProps) => (
  <>
    {banner}
    <View style={[styles.band, {height}]} testID={$tid.components.BottomSheet.handle}>
      {!hideGrip && <View style={styles.grip} />}
      {onClosePress && <ButtonClose inModal={inModal} onPress={onClosePress} />}
    </View>
  </>
);

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: Colors.layer.floor1,
  },
  grip: {width: 48, height: 4, borderRadius: 4, backgroundColor: Colors.neutral400},
});
