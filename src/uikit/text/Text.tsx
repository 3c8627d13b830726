import {memo, type ReactNode, type Ref, useMemo} from 'react';
import {useIntl} from 'react-intl';
import {
  Animated,
  type StyleProp,
  StyleSheet,
  Text as NativeText,
  type TextProps as NativeTextProps,
  type TextStyle,
} from 'react-native';

import {DefaultTextStyle} from './DefaultTextStyle';
import {type FontTypeName, FontTypes} from './FontTypes';
import {getTextSelectionColor} from './getTextSelectionColor';

export type PrimitiveIntlValuesMap = Record<string, string | number | boolean | Date | null | undefined>;
export type IntlValuesMap = Record<
  string,
  PrimitiveIntlValuesMap[string] | ReactNode | ((parts: ReactNode[]) => ReactNode)
>;

export interface TextProps extends Omit<NativeTextProps, 'selectionColor' | 'suppressHighlighting' | 'style'> {
  ref?: Ref<NativeText>;
  type?: FontTypeName;
  /** Overrides the default color, but not a color in `style`. */
  color?: string;
  /** ID of a message to show instead of the children. */
  intlId?: string;
  intlValues?: IntlValuesMap;
  /** Omits the default color and font. */
  noDefaults?: boolean;
  /** Allows animated values in `style`. */
  animated?: boolean;
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
}

function mergeTextStyles({
  type,
  color,
  noDefaults,
  style,
}: Pick<TextProps, 'type' | 'color' | 'noDefaults' | 'style'>): TextStyle {
  return {
    ...(noDefaults ? undefined : DefaultTextStyle),
    ...(type ? FontTypes[type] : undefined),
    ...(color ? {color} : undefined),
    ...StyleSheet.flatten(style as StyleProp<TextStyle>),
  };
}

function renderText({animated, ...props}: TextProps) {
  const Element = animated ? Animated.Text : NativeText;
  return <Element {...(props as NativeTextProps)} selectionColor={getTextSelectionColor()} suppressHighlighting />;
}

const IntlText = memo(function IntlText({intlId, intlValues, ...props}: TextProps & {intlId: string}) {
  const {formatMessage} = useIntl();
  return renderText({...props, children: formatMessage({id: intlId}, intlValues as PrimitiveIntlValuesMap)});
});

/** Use this component for all text in the app. */
export const Text = memo(function Text({
  type,
  color,
  intlId,
  intlValues,
  noDefaults,
  style,
  numberOfLines,
  accessibilityRole,
  ...rest
}: TextProps) {
  const mergedStyle = useMemo(
    () => mergeTextStyles({type, color, noDefaults, style}),
    [type, color, noDefaults, style],
  );
  const props: TextProps = {
    ...rest,
    accessibilityRole: accessibilityRole ?? (type?.startsWith('Heading') ? 'header' : undefined),
    numberOfLines: numberOfLines || (rest.ellipsizeMode ? 1 : undefined),
    style: mergedStyle,
  };
  return intlId ? <IntlText {...props} intlId={intlId} intlValues={intlValues} /> : renderText(props);
});
