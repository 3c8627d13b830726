import {isValidElement, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Icon, type IconName, Text, type TextProps, useLayoutSize} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {useIconLabel} from '../buttons/useIconLabel';
import {Accent, DARK_SCREEN_BACKGROUND_COLOR} from './Accent';
import {MenuButtonBadge} from './MenuButtonBadge';

export interface AppBarWithActionButtonProps {
  accent?: Accent;
  /** The title as text, or an element to show instead of the title. */
  heading?: ReactNode;
  headingIntlId?: string;
  headingIntlValues?: TextProps['intlValues'];
  subheading?: ReactNode;
  subheadingIntlId?: string;
  actionButtonIcon?: IconName;
  onActionButtonPress?: () => void;
  secondaryActionButtonIcon?: IconName;
  secondaryActionIntlId?: string;
  onSecondaryActionButtonPress?: () => void;
}

const BUTTON_MARGIN = 8;
const BUTTON_WIDTH_WITH_MARGIN = 24 + 2 * 16 + BUTTON_MARGIN;

/** Opaque app bar for list and form screens. */
export function AppBarWithActionButton({
  accent,
  heading,
  headingIntlId,
  headingIntlValues,
  subheading,
  subheadingIntlId,
  actionButtonIcon,
  onActionButtonPress,
  secondaryActionButtonIcon,
  secondaryActionIntlId = '',
  onSecondaryActionButtonPress,
}: AppBarWithActionButtonProps) {
  const isDark = accent === Accent.DARK;
  const color = isDark ? Colors.white : Colors.content.primary;
  const [{width: secondaryWidth = 0}, onSecondaryLayout] = useLayoutSize();
  // Leave the same space on both sides, so that the title stays centered and doesn't overlap the wider button.
  const titleInset = Math.max(
    actionButtonIcon ? BUTTON_WIDTH_WITH_MARGIN : 0,
    secondaryWidth && secondaryWidth + BUTTON_MARGIN,
  );
  const actionLabel = useIconLabel(actionButtonIcon);
  const secondaryLabel = useIconLabel(secondaryActionButtonIcon);
  const ids = $tid.components.AppBarButton;
  return (
    <View style={[styles.bar, isDark && styles.darkBar]} testID={ids.view}>
      {/* Render this view even if there is no icon, because it keeps the secondary button on the right. */}
      <View>
        {actionButtonIcon && (
          <TouchableArea
            accessibilityLabel={actionLabel}
            onPress={onActionButtonPress}
            style={styles.actionIcon}
            testID={ids.actionButtonContainer}
          >
            <Icon name={actionButtonIcon} size={24} color={color} />
          </TouchableArea>
        )}
        <MenuButtonBadge iconName={actionButtonIcon} style={styles.badge} />
      </View>
      {(headingIntlId || heading) && (
        <View style={[styles.titleArea, {left: titleInset, right: titleInset}]}>
          {isValidElement(heading) ? (
            <View style={styles.title} testID={ids.title}>
              {heading}
            </View>
          ) : (
            <Text
              type="HeadingXS"
              color={color}
              numberOfLines={1}
              style={styles.title}
              intlId={headingIntlId}
              intlValues={headingIntlValues}
              testID={ids.title}
            >
              {heading}
            </Text>
          )}
          {(subheadingIntlId || subheading) && (
            <Text type="BodyMRegular" color={color} numberOfLines={1} style={styles.title} intlId={subheadingIntlId}>
              {subheading}
            </Text>
          )}
        </View>
      )}
      {onSecondaryActionButtonPress && (
        <TouchableArea
          style={styles.secondaryAction}
          accessibilityLabel={secondaryLabel}
          onLayout={onSecondaryLayout}
          onPress={onSecondaryActionButtonPress}
          testID={ids.actionButtonSecondary}
        >
          {secondaryActionButtonIcon ? (
            <Icon name={secondaryActionButtonIcon} size={24} color={color} />
          ) : (
            <Text type="BodySRegular" color={color} intlId={secondaryActionIntlId} />
          )}
        </TouchableArea>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    marginTop: 4,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Colors.layer.floor1,
  },
  darkBar: {backgroundColor: DARK_SCREEN_BACKGROUND_COLOR},
  actionIcon: {padding: 16, marginLeft: BUTTON_MARGIN},
  badge: {top: 4, right: 4},
  // The title can cover the secondary button until the button has been measured, so it must let touches through.
  titleArea: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: {maxWidth: 254},
  secondaryAction: {padding: 16, marginRight: BUTTON_MARGIN},
});
