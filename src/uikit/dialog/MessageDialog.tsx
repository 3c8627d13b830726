import {memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {Image} from '../image/Image';
import {type ImageSource} from '../image/imageSource';
import {type FontTypeName} from '../text/FontTypes';
import {type IntlValuesMap, Text} from '../text/Text';
import {Dialog, type DialogProps} from './Dialog';

/** Position of the dialog's `children`, relative to the title and message. */
export const DialogChildrenPosition = {above: 'above', below: 'below'} as const;
export type DialogChildrenPosition = (typeof DialogChildrenPosition)[keyof typeof DialogChildrenPosition];

export interface MessageDialogProps extends Omit<DialogProps, 'children'> {
  title?: string;
  titleIntlId?: string;
  titleIntlValues?: IntlValuesMap;
  titleFontType?: FontTypeName;
  titleStyle?: StyleProp<TextStyle>;
  message?: string;
  messageIntlId?: string;
  messageIntlValues?: IntlValuesMap;
  messageFontType?: FontTypeName;
  messageStyle?: StyleProp<TextStyle>;
  image?: ImageSource;
  childrenPosition?: DialogChildrenPosition;
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

export const MessageDialog = memo(function MessageDialog({
  title,
  titleIntlId,
  titleIntlValues,
  titleFontType = 'HeadingXS',
  titleStyle,
  message,
  messageIntlId,
  messageIntlValues,
  messageFontType = 'BodyMRegular',
  messageStyle,
  image,
  childrenPosition = DialogChildrenPosition.above,
  children,
  containerStyle,
  ...dialogProps
}: MessageDialogProps) {
  const hasTitle = (title ?? titleIntlId) != null;
  const hasMessage = (message ?? messageIntlId) != null;
  return (
    <Dialog {...dialogProps}>
      <View style={[styles.container, containerStyle]}>
        {image && (
          <View style={styles.imageWrapper}>
            <Image fastImage source={image} style={styles.image} />
          </View>
        )}
        {childrenPosition === DialogChildrenPosition.above && children}
        {hasTitle && (
          <Text
            type={titleFontType}
            intlId={titleIntlId}
            intlValues={titleIntlValues}
            style={[styles.centered, titleStyle]}
          >
            {title}
          </Text>
        )}
        {hasTitle && hasMessage && <View style={styles.spacer} />}
        {hasMessage && (
          <Text
            type={messageFontType}
            color={Colors.content.primary}
            intlId={messageIntlId}
            intlValues={messageIntlValues}
            style={[styles.centered, messageStyle]}
          >
            {message}
          </Text>
        )}
        {childrenPosition === DialogChildrenPosition.below && children}
      </View>
    </Dialog>
  );
});

const styles = StyleSheet.create({
  container: {alignItems: 'center', justifyContent: 'center', padding: 24},
  imageWrapper: {alignItems: 'center'},
  image: {width: 200, height: 148, marginBottom: 24},
  centered: {textAlign: 'center'},
  spacer: {width: '100%', height: 16},
});
