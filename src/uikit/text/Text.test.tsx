import {render, screen} from '@testing-library/react-native';
import {IntlProvider} from 'react-intl';
import {StyleSheet, Text as NativeText, type TextProps as NativeTextProps} from 'react-native';

import {Colors} from '../colors/Colors';
import {Icon} from '../icon/Icon';
import {Text, type TextProps} from './Text';

function renderTextAndGetProps(props: TextProps) {
  render(
    <IntlProvider locale="en" messages={{greeting: 'Hello {name}'}} onError={() => undefined}>
      <Text testID="text" {...props} />
    </IntlProvider>,
  );
  const {style, ...rest} = screen.getByTestId('text').props as NativeTextProps;
  return {...rest, style: StyleSheet.flatten(style)};
}

describe('Text', () => {
  it.each<[string, TextProps, object]>([
    ['default style', {}, {color: Colors.content.primary, fontFamily: 'InterVar-Regular-16'}],
    ['type over default', {type: 'HeadingXL'}, {fontFamily: 'InterVar-Semibold-32', fontSize: 40, lineHeight: 48}],
    ['color in style over color prop', {color: 'red', style: [{color: 'green'}, {color: 'blue'}]}, {color: 'blue'}],
    ['empty color', {color: ''}, {color: Colors.content.primary}],
  ])('merges its styles: %s', (_name, props, style) => {
    expect(renderTextAndGetProps(props).style).toMatchObject(style);
  });

  it('omits the default style with `noDefaults`', () => {
    expect(renderTextAndGetProps({noDefaults: true, style: {margin: 1}}).style).toEqual({margin: 1});
  });

  it.each<[TextProps, number | undefined]>([
    [{ellipsizeMode: 'tail'}, 1],
    [{ellipsizeMode: 'tail', numberOfLines: 0}, 1],
    [{ellipsizeMode: 'tail', numberOfLines: 3}, 3],
    [{numberOfLines: 0}, undefined],
  ])('limits the number of lines: %j', (props, lines) => {
    expect(renderTextAndGetProps(props).numberOfLines).toBe(lines);
  });

  it.each<[TextProps, string | undefined]>([
    [{type: 'HeadingS'}, 'header'],
    [{type: 'HeadingS', accessibilityRole: 'button'}, 'button'],
    [{type: 'BodyMRegular'}, undefined],
  ])('derives the accessibility role from the type: %j', (props, role) => {
    expect(renderTextAndGetProps(props).accessibilityRole).toBe(role);
  });

  it.each<[TextProps, string]>([
    [{intlId: 'greeting', intlValues: {name: 'Ada'}, children: 'child'}, 'Hello Ada'],
    [{intlId: 'no.{such.id'}, 'no.{such.id'],
    [{intlId: '', children: 'child'}, 'child'],
  ])('shows the message, or the children if there is none: %j', (props, text) => {
    renderTextAndGetProps(props);
    expect(screen.getByText(text)).toBeTruthy();
  });
});

describe('Icon', () => {
  const colorOf = (id: string) =>
    StyleSheet.flatten(screen.getByTestId(id, {includeHiddenElements: true}).props.style).color;

  it('has the primary color by default, and the color of the surrounding text if `color` is undefined', () => {
    render(
      <NativeText>
        <Icon name="close" testID="absent" />
        <Icon name="close" testID="undefined" color={undefined} />
        <Icon name="close" testID="styled" color="red" style={{color: 'blue', fontSize: 28}} />
      </NativeText>,
    );
    expect(colorOf('absent')).toBe(Colors.content.primary);
    expect(colorOf('undefined')).toBeUndefined();
    expect(StyleSheet.flatten(screen.getByTestId('styled', {includeHiddenElements: true}).props.style)).toMatchObject({
      color: 'blue',
      fontSize: 28,
    });
  });

  it('renders nothing if the font has no glyph with that name', () => {
    // @ts-expect-error -- glyph names are checked by the compiler
    render(<Icon name="no-such-glyph" testID="icon" />);
    expect(screen.queryByTestId('icon')).toBeNull();
  });
});
