import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {Colors, Text} from '../../uikit';

interface DetailsRowProps {
  intlIdLeft?: string;
  textLeft?: string;
  intlIdRight?: string;
  textRight?: string;
  textRightColor?: string;
  textRightStyle?: StyleProp<TextStyle>;
  textRightSecondary?: string;
  textRightSecondaryIntlId?: string;
}

/** A label and its value. Where both are given, an id wins over a text. */
export const DetailsRow = ({
  intlIdLeft,
  textLeft,
  intlIdRight,
  textRight,
  textRightColor = Colors.content.primary,
  textRightStyle,
  textRightSecondary,
  textRightSecondaryIntlId,
}: DetailsRowProps) => (
  <View style={styles.row}>
    <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIdLeft} style={styles.left}>
      {textLeft}
    </Text>
    <View style={styles.right}>
      <Text type="BodyMRegular" color={textRightColor} intlId={intlIdRight} style={textRightStyle}>
        {textRight}
      </Text>
      {(textRightSecondaryIntlId || textRightSecondary) && (
        <Text type="BodySRegular" color={Colors.content.secondary} intlId={textRightSecondaryIntlId}>
          {textRightSecondary}
        </Text>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    paddingVertical: 4,
  },
  left: {flexShrink: 1},
  right: {alignItems: 'flex-end'},
});
