import {memo, type ReactNode, useContext} from 'react';
import {StyleSheet, Text as NativeText, View, type ViewProps} from 'react-native';

import {Colors} from '../colors/Colors';
import {Icon, type IconName} from '../icon/Icon';
import {FontTypes} from '../text/FontTypes';
import {type IntlValuesMap, Text} from '../text/Text';
import {UIKitProviderRootContext} from '../theme/UIKitProviderRootContext';
import {useLineCount} from './useLineCount';

export type InfoBoxType = 'main' | 'info' | 'success' | 'warning' | 'comment';

type InfoBoxAppearance = {iconName: IconName; color: string; colorInDark?: string; backgroundColor: string};

const appearanceByType: Record<InfoBoxType, InfoBoxAppearance> = {
  main: {
    iconName: 'info',
    color: Colors.content.primary,
    colorInDark: Colors.content.warningPrimary,
    backgroundColor: Colors.bg.warningSecondaryHard,
  },
  info: {iconName: 'info', color: Colors.content.promoPrimary, backgroundColor: Colors.bg.promoSecondary},
  success: {
    iconName: 'checkmark',
    color: Colors.content.positivePrimary,
    backgroundColor: Colors.bg.positiveSecondary,
  },
  warning: {iconName: 'alert', color: Colors.content.dangerPrimary, backgroundColor: Colors.bg.dangerSecondary},
  comment: {iconName: 'bubble', color: Colors.content.primary, backgroundColor: Colors.bg.neutralSecondary},
};

/** If the message has more lines than this, the icon is aligned with the first line. */
const MAX_LINES_WITH_CENTERED_ICON = 2;

type InfoBoxProps = ViewProps & {
  type: InfoBoxType;
  message?: string;
  messageIntlId?: string;
  messageIntlValues?: IntlValuesMap;
  iconName?: IconName;
  noIcon?: boolean;
};

export const InfoBox = memo(function InfoBox({
  type,
  message,
  messageIntlId,
  messageIntlValues,
  iconName,
  noIcon = false,
  style,
  ...viewProps
}: InfoBoxProps): ReactNode {
  const {colorScheme} = useContext(UIKitProviderRootContext);
  const [lineCount, lineCounterProps] = useLineCount(FontTypes.BodySRegular.lineHeight);
  const appearance = appearanceByType[type];
  const color = (colorScheme === 'dark' && appearance.colorInDark) || appearance.color;
  return (
    <View {...viewProps} style={[styles.box, {backgroundColor: appearance.backgroundColor}, style]}>
      {!noIcon && (
        <NativeText
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.icon, lineCount > MAX_LINES_WITH_CENTERED_ICON ? styles.iconAtTop : styles.iconCentred]}
        >
          <Icon name={iconName ?? appearance.iconName} size={24} color={color} maxFontSizeMultiplier={1} />
        </NativeText>
      )}
      <View style={styles.message}>
        <Text
          type="BodySRegular"
          color={color}
          intlId={messageIntlId}
          intlValues={messageIntlValues}
          style={styles.messageText}
          {...lineCounterProps}
        >
          {message}
        </Text>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  box: {flexDirection: 'row', alignItems: 'center', width: '100%', padding: 12, borderRadius: 8},
  icon: {width: 24, height: 24, marginRight: 12},
  iconAtTop: {alignSelf: 'flex-start'},
  iconCentred: {alignSelf: 'center'},
  message: {flex: 1, minHeight: 24, justifyContent: 'center'},
  messageText: {flexShrink: 1},
});
