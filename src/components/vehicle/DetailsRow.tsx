import {type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';

import {Colors, Text} from '../../uikit';
import {CopyToClipboard} from '../notices/CopyToClipboard';

interface DetailsRowProps {
  intlIdLeft?: string;
  textLeft?: string;
  intlIdRight?: string;
  textRight?: string;
  textRightColor?: string;
  textRightStyle?: StyleProp<TextStyle>;
  textRightSecondary?: string;
  textRightSecondaryIntlId?: string;
  /** Copies the text on the right when pressed. */
  isCopyable?: boolean;
}

const OptionalCopyToClipboard = ({value, children}: {value?: string; children: ReactNode}) =>
  value === undefined ? children : <CopyToClipboard value={value}>{children}</CopyToClipboard>;

/**
 * Shows a label on the left and its value on the right. If both a message ID and a text are given, the message is
 * shown.
 */
export const DetailsRow = ({
  intlIdLeft,
  textLeft,
  intlIdRight,
  textRight,
  textRightColor = Colors.content.primary,
  textRightStyle,
  textRightSecondary,
  textRightSecondaryIntlId,
  isCopyable = false,
}: DetailsRowProps) => (
  <View style={styles.row}>
    <Text type="BodyMRegular" color={Colors.content.secondary} intlId={intlIdLeft} style={styles.left}>
      {textLeft}
    </Text>
    <View style={styles.right}>
      <OptionalCopyToClipboard value={isCopyable ? textRight : undefined}>
        <Text
          type="BodyMRegular"
          color={textRightColor}
          intlId={intlIdRight}
          style={[isCopyable && styles.copyable, textRightStyle]}
        >
          {textRight}
        </Text>
      </OptionalCopyToClipboard>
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
  right: {flexShrink: 1, alignItems: 'flex-end'},
  copyable: {flexShrink: 1},
});
