import {isValidElement, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';

import {Colors, Icon, type IconName, Text, type TextProps} from '../../uikit';
import {TouchableArea} from '../buttons/TouchableArea';
import {Accent} from './Accent';
import {BurgerBadge} from './BurgerBadge';

export interface AppBarWithActionButtonProps {
  accent?: Accent;
  /** A text, or an element that takes the place of the whole title. */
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

/** The opaque bar of list and form screens. */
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
  const ids = $tid.components.AppBarButton;
  return (
    <View style={[styles.bar, isDark && styles.darkBar]} testID={ids.view}>
      <TouchableArea onPress={onActionButtonPress} testID={ids.actionButtonContainer}>
        {actionButtonIcon && (
          <View style={styles.actionIcon}>
            <Icon name={actionButtonIcon} size={24} color={color} />
          </View>
        )}
        <BurgerBadge iconName={actionButtonIcon} backgroundColor={Colors.content.dangerPrimary} style={styles.badge} />
      </TouchableArea>
      {(headingIntlId || heading) && (
        <View style={styles.titleArea}>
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
  darkBar: {backgroundColor: Colors.bg.neutralPrimary},
  actionIcon: {padding: 16, marginLeft: 8},
  badge: {top: 4, right: 4},
  // Spans the buttons, so touches must reach them.
  titleArea: {position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  title: {maxWidth: 254},
  secondaryAction: {padding: 16, marginRight: 8},
});
