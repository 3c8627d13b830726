import {type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, type IconName, Text, useIntlMessage} from '../../uikit';
import {ButtonIcon} from '../buttons/ButtonIcon';
import {Accent} from './Accent';
import {MenuButtonBadge} from './MenuButtonBadge';
import {ScreenTitle, type ScreenTitleType} from './ScreenTitle';

interface AppBarTransparentProps {
  accent?: Accent;
  heading?: ReactNode;
  headingIntlId?: string;
  headingType?: ScreenTitleType;
  /** Rendered next to the title. Only works with `headingType`. */
  afterTitle?: ReactNode;
  actionButtonIcon?: IconName;
  onActionButtonPress?: () => void;
  secondaryActionButtonIcon?: IconName;
  /** ID of the accessibility label. Only needed for icons without a default label. */
  secondaryActionLabelIntlId?: string;
  onSecondaryActionButtonPress?: () => void;
  /** Additional controls at the right end of the bar. */
  children?: ReactNode;
}

const TOP_MARGIN = 4;
const BUTTON_AREA_HEIGHT = 56;
export const APP_BAR_HEIGHT = TOP_MARGIN + BUTTON_AREA_HEIGHT;

/** Transparent app bar for map and camera screens. */
export function AppBarTransparent({
  accent,
  heading,
  headingIntlId,
  headingType,
  afterTitle,
  actionButtonIcon = 'burger',
  onActionButtonPress,
  secondaryActionButtonIcon = 'menu-vertical',
  secondaryActionLabelIntlId,
  onSecondaryActionButtonPress,
  children,
}: AppBarTransparentProps) {
  const secondaryActionLabel = useIntlMessage(secondaryActionLabelIntlId);
  const isDark = accent === Accent.DARK;
  const look = isDark
    ? {iconTint: Colors.content.primary, iconBackgroundColor: Colors.layer.floor1}
    : {iconTint: Colors.white, iconBackgroundColor: Colors.special.nulled, noShadow: true};
  const ids = $tid.components.AppBar;
  return (
    <View style={styles.bar} testID={ids.view}>
      <View style={styles.titleArea}>
        {headingType ? (
          <>
            <ScreenTitle type={headingType} />
            {afterTitle}
          </>
        ) : (
          <Text
            type="BodyLAccent"
            color={Colors.white}
            numberOfLines={2}
            style={styles.title}
            intlId={headingIntlId}
            testID={ids.title}
          >
            {heading}
          </Text>
        )}
      </View>
      {children && <View style={styles.children}>{children}</View>}
      {onActionButtonPress && (
        <View style={styles.left}>
          <ButtonIcon
            {...look}
            iconName={actionButtonIcon}
            onPress={onActionButtonPress}
            testID={ids.actionButtonContainer}
          />
          <MenuButtonBadge iconName={actionButtonIcon} style={isDark ? styles.darkBadge : styles.lightBadge} />
        </View>
      )}
      {onSecondaryActionButtonPress && (
        <View style={styles.right}>
          <ButtonIcon
            {...look}
            iconName={secondaryActionButtonIcon}
            accessibilityLabel={secondaryActionLabel}
            onPress={onSecondaryActionButtonPress}
            testID={ids.actionButtonSecondary}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {height: BUTTON_AREA_HEIGHT, marginTop: TOP_MARGIN, pointerEvents: 'box-none'},
  left: {position: 'absolute', left: 16},
  right: {position: 'absolute', right: 16},
  darkBadge: {top: -4, right: -8},
  lightBadge: {top: 4, right: 0},
  titleArea: {
    position: 'absolute',
    left: 72,
    right: 72,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    pointerEvents: 'none',
  },
  title: {flexShrink: 1, textAlign: 'center'},
  children: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 8,
    pointerEvents: 'box-none',
  },
});
