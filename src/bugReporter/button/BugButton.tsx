import {StyleSheet, View} from 'react-native';

import {Colors, Icon, type IconName} from '../../uikit';
import {Bubble} from './Bubble';
import {ICON_SIZE} from './bubbleSize';

interface BugButtonProps {
  onPress: () => void;
  iconName?: IconName;
  iconColor?: string;
}

/** Round button that floats on top of every screen. */
export const BugButton = ({
  onPress,
  iconName = 'bug-filled',
  iconColor = Colors.content.dangerSecondary,
}: BugButtonProps) => (
  <Bubble onPress={onPress}>
    <View style={styles.plate}>
      <Icon name={iconName} size={24} color={iconColor} />
    </View>
  </Bubble>
);

const styles = StyleSheet.create({
  plate: {
    width: ICON_SIZE,
    height: ICON_SIZE,
    borderRadius: ICON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.layer.floor3,
    shadowColor: Colors.black,
    shadowOffset: {width: 0, height: 0},
    shadowOpacity: 0.2,
    shadowRadius: 6,
    elevation: 20,
  },
});
