import {type ComponentType, memo, type ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TouchableOpacityProps, View, type ViewStyle} from 'react-native';

import {Colors} from '../colors/Colors';
import {Icon, type IconName} from '../icon/Icon';
import {TouchableOpacity} from '../press/touchables';
import {type IntlValuesMap, Text, type TextProps} from '../text/Text';

type ListItemProps = Omit<TouchableOpacityProps, 'style' | 'children'> & {
  /** Strings are rendered in the title's font and color. Elements are rendered unchanged. */
  title?: ReactNode;
  titleIntlId?: string;
  titleIntlValues?: IntlValuesMap;
  /** Strings are rendered in the subtitle's font and color. Elements are rendered unchanged. */
  subtitle?: ReactNode;
  subtitleIntlId?: string;
  subtitleIntlValues?: IntlValuesMap;
  subtitlePosition?: 'above' | 'below';
  /** An icon name or an element. */
  left?: ReactNode;
  right?: ReactNode;
  hideDivider?: boolean;
  maxFontSizeMultiplier?: number;
  TouchableComponent?: ComponentType<TouchableOpacityProps>;
  interactive?: boolean;
  style?: StyleProp<ViewStyle>;
};

const PRESSED_OPACITY = 0.5;

const renderTextOrElement = (content: ReactNode, {intlId, ...textProps}: TextProps): ReactNode =>
  intlId || typeof content === 'string' ? (
    <Text intlId={intlId} {...textProps}>
      {content}
    </Text>
  ) : (
    content
  );

const renderIconOrElement = (content: ReactNode, color: string): ReactNode =>
  typeof content === 'string' ? <Icon name={content as IconName} size={24} color={color} /> : content;

export const ListItem = memo(function ListItem({
  title,
  titleIntlId,
  titleIntlValues,
  subtitle,
  subtitleIntlId,
  subtitleIntlValues,
  subtitlePosition = 'below',
  left,
  right,
  hideDivider = false,
  maxFontSizeMultiplier,
  TouchableComponent,
  interactive = true,
  style,
  ...rowProps
}: ListItemProps): ReactNode {
  const Row = TouchableComponent ?? (interactive ? TouchableOpacity : (View as ComponentType<TouchableOpacityProps>));
  const hasTitle = !!(title || titleIntlId);
  const hasSubtitle = !!(subtitle || subtitleIntlId);
  const slotPadding = hasSubtitle ? styles.slotBesideTwoLines : styles.slotBesideOneLine;
  const subtitleText =
    hasSubtitle &&
    renderTextOrElement(subtitle, {
      type: 'BodySRegular',
      color: Colors.content.secondary,
      intlId: subtitleIntlId,
      intlValues: subtitleIntlValues,
      maxFontSizeMultiplier,
    });

  return (
    <Row
      activeOpacity={PRESSED_OPACITY}
      accessibilityRole={interactive ? 'button' : undefined}
      {...rowProps}
      style={[styles.row, !hideDivider && styles.divider, style]}
    >
      {left ? (
        <View style={[styles.left, slotPadding]}>{renderIconOrElement(left, Colors.content.primary)}</View>
      ) : null}
      <View style={[styles.texts, hasSubtitle ? styles.twoLines : styles.oneLine]}>
        {subtitlePosition === 'above' && subtitleText}
        {hasTitle &&
          renderTextOrElement(title, {
            type: 'BodyMRegular',
            color: Colors.content.primary,
            intlId: titleIntlId,
            intlValues: titleIntlValues,
            maxFontSizeMultiplier,
          })}
        {subtitlePosition === 'below' && subtitleText}
      </View>
      {right ? (
        <View style={[styles.right, slotPadding]}>
          {renderIconOrElement(right, right === 'chevron-right' ? Colors.content.tertiary : Colors.content.primary)}
        </View>
      ) : null}
    </Row>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', minWidth: '100%'},
  divider: {borderBottomWidth: 1, borderBottomColor: Colors.border.separator},
  texts: {flex: 1, justifyContent: 'center'},
  oneLine: {paddingTop: 16, paddingBottom: 15},
  twoLines: {paddingTop: 10, paddingBottom: 9},
  left: {marginRight: 12},
  right: {marginLeft: 12},
  slotBesideOneLine: {paddingTop: 16},
  slotBesideTwoLines: {paddingTop: 20},
});
