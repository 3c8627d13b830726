import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';

import {PickupIcon, ReturnIcon} from '../../components/battery/batteryIcons';
import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Text} from '../../uikit';

interface TileButtonProps {
  /** If set, the tile is a square with this side length. */
  size?: number;
  onPress?: () => void;
  isEnabled?: boolean;
  icon: ReactNode;
  testID?: string;
  styles?: StyleProp<ViewStyle>;
  labelIntlId: string;
}

export const TileButton = ({
  size,
  onPress,
  isEnabled = true,
  icon,
  testID,
  styles: addedStyle,
  labelIntlId,
}: TileButtonProps) => (
  <TouchableArea
    isEnabled={isEnabled}
    onPress={onPress}
    testID={testID}
    style={[styles.tile, size !== undefined && {width: size, height: size}, !isEnabled && styles.disabled, addedStyle]}
  >
    {icon}
    <Text type="BodyMRegular" color={Colors.content.secondary} style={styles.label} intlId={labelIntlId} />
  </TouchableArea>
);

type PickupOrReturnButtonProps = Omit<TileButtonProps, 'icon' | 'labelIntlId'>;

const intlIds = $tk.views.BatteryInventoryReportsList.mainActions;

export const PickupButton = (props: PickupOrReturnButtonProps) => (
  <TileButton {...props} icon={<PickupIcon />} labelIntlId={intlIds.pickup} />
);

export const ReturnButton = (props: PickupOrReturnButtonProps) => (
  <TileButton {...props} icon={<ReturnIcon />} labelIntlId={intlIds.return} />
);

const styles = StyleSheet.create({
  tile: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderRadius: 16,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  label: {textAlign: 'center'},
  disabled: {opacity: 0.2},
});
