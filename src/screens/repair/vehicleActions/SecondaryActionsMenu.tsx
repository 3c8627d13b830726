import {StyleSheet, View} from 'react-native';

import {BottomModal} from '../../../components/modals/BottomModal';
import {Separator} from '../../../components/screen/Separator';
import type {VehicleDetailsRecord} from '../../../gen/didodoVazaz/records/VehicleDetailsRecord';
import {Text} from '../../../uikit';
import {TouchableOpacity} from '../../../uikit/press/touchables';

interface MenuItem<Name extends string> {
  name: Name;
  intlId: string;
}

interface SecondaryActionsMenuProps<Name extends string> {
  isVisible: boolean;
  menuItems: ReadonlyArray<MenuItem<Name>>;
  onMenuItemClick: (name: Name) => void;
  onCloseAction: () => void;
  vehicleDetails?: VehicleDetailsRecord | null;
  keyExtractor: (item: MenuItem<Name>) => string;
}

export const SecondaryActionsMenu = <Name extends string>({
  isVisible,
  menuItems,
  onMenuItemClick,
  onCloseAction,
  vehicleDetails,
  keyExtractor,
}: SecondaryActionsMenuProps<Name>) => (
  <BottomModal isVisible={isVisible} onClosePress={onCloseAction}>
    {vehicleDetails && (
      <View>
        {menuItems.map(item => (
          <View key={keyExtractor(item)}>
            <TouchableOpacity accessibilityRole="button" onPress={() => onMenuItemClick(item.name)} style={styles.row}>
              <Text type="BodyMRegular" intlId={item.intlId} />
            </TouchableOpacity>
            <Separator noPadding />
          </View>
        ))}
      </View>
    )}
  </BottomModal>
);

const styles = StyleSheet.create({row: {minHeight: 56, justifyContent: 'center'}});
