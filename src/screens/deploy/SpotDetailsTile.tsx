import {type FlexAlignType, StyleSheet, View} from 'react-native';

import {TouchableArea} from '../../components/buttons/TouchableArea';
import {Colors, Text} from '../../uikit';

interface SpotDetailsTileProps {
  titleIntlId: string;
  text: string;
  /** Hides the line to the right of the tile. */
  noBorder?: boolean;
  onPress?: () => void;
  alignItems?: FlexAlignType;
}

export function SpotDetailsTile({
  titleIntlId,
  text,
  noBorder = false,
  onPress,
  alignItems = 'center',
}: SpotDetailsTileProps) {
  const value = (
    <Text type="HeadingS" numberOfLines={1} color={onPress ? Colors.content.actionPrimary : Colors.content.primary}>
      {text}
    </Text>
  );
  return (
    <View style={[styles.tile, !noBorder && styles.border, {alignItems}]}>
      {onPress ? (
        <TouchableArea hitSlop={12} onPress={onPress}>
          {value}
        </TouchableArea>
      ) : (
        value
      )}
      <Text type="BodySRegular" color={Colors.content.secondary} numberOfLines={1} intlId={titleIntlId} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {flex: 1, paddingHorizontal: 8},
  border: {borderRightWidth: 1, borderRightColor: Colors.border.neutralPrimary},
});
