import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';

import {Colors, Text} from '../../uikit';
import {GestureHandlerTouchable} from '../buttons/GestureHandlerTouchable';

interface ScreenMenuItemProps {
  illustration?: ReactNode;
  title?: string;
  titleIntlId?: string;
  description?: string;
  descriptionIntlId?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A card on a start screen that opens one of the feature's workflows. */
export const ScreenMenuItem = ({
  illustration,
  title,
  titleIntlId,
  description,
  descriptionIntlId,
  onPress,
  style,
  testID,
}: ScreenMenuItemProps) => (
  <GestureHandlerTouchable activeOpacity={0.2} onPress={onPress} style={[styles.card, style]} testID={testID}>
    {illustration}
    <View style={styles.texts}>
      <Text type="BodyMAccent" intlId={titleIntlId}>
        {title}
      </Text>
      <Text type="BodySRegular" color={Colors.content.secondary} intlId={descriptionIntlId}>
        {description}
      </Text>
    </View>
  </GestureHandlerTouchable>
);

const styles = StyleSheet.create({
  card: {
    minHeight: 105,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.bg.neutralSecondary,
  },
  texts: {flex: 1},
});
