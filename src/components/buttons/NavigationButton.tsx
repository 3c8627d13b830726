import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {useSelector} from 'react-redux';

import {selectAppMeasurementSystem} from '../../rdx/appMeasurementSystem/selectors';
import {Colors, Icon, type IconName, Text, useIntlMessage} from '../../uikit';
import {type Coordinates} from '../../utils/calculateDistance';
import {useFormattedDistance} from '../../utils/hooks/useFormattedDistance';
import {ButtonRoundIconCompact} from './ButtonRoundIconCompact';
import {GestureHandlerTouchable} from './GestureHandlerTouchable';

interface NavigationButtonProps {
  userPosition?: Coordinates | null;
  endPosition: Coordinates;
  iconName: IconName;
  onPress?: () => void;
  type?: 'compact';
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function NavigationButton({
  userPosition,
  endPosition,
  iconName,
  onPress,
  type,
  style,
  textStyle,
  testID,
}: NavigationButtonProps) {
  const system = useSelector(selectAppMeasurementSystem);
  const navigateLabel = useIntlMessage($tk.iconButtons.navigate);
  const {formatDistance} = useFormattedDistance();
  const distance = userPosition ? formatDistance(userPosition, endPosition, system) : undefined;
  const label = [navigateLabel, distance].filter(Boolean).join(' ');
  if (type === 'compact' || !distance) {
    return (
      <ButtonRoundIconCompact
        iconName={iconName}
        text={distance}
        accessibilityLabel={label}
        onPress={onPress}
        style={style}
        testID={testID}
      />
    );
  }
  return (
    <GestureHandlerTouchable accessibilityLabel={label} onPress={onPress} style={[styles.pill, style]} testID={testID}>
      <Icon name={iconName} size={24} color={Colors.content.primary} />
      <Text type="BodyMRegular" style={[styles.distance, textStyle]}>
        {distance}
      </Text>
    </GestureHandlerTouchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: 56,
    borderRadius: 28,
    paddingHorizontal: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bg.neutralSecondary,
  },
  distance: {marginLeft: 8},
});
