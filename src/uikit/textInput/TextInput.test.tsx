import {fireEvent, render as renderBare, screen} from '@testing-library/react-native';
import {type ReactElement, type ReactNode} from 'react';
import {IntlProvider} from 'react-intl';
import {PixelRatio, StyleSheet} from 'react-native';

import {Colors} from '../colors/Colors';
import {getTextInputHeightBoundaries} from './getTextInputHeightBoundaries';
import {PlainTextInput} from './PlainTextInput';
import {TextInput, type TextInputProps} from './TextInput';
import {getComputedTextInputElementSizes, TextInputSizes} from './TextInputSizes';

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

const IntlWrapper = ({children}: {children: ReactNode}) => <IntlProvider locale="en">{children}</IntlProvider>;
const renderWithIntl = (ui: ReactElement) => renderBare(ui, {wrapper: IntlWrapper});
const getInput = () => screen.getByTestId('field');
const getFlattenedStyle = (element: ReturnType<typeof getInput>) => StyleSheet.flatten(element.props.style);

it.each(['Regular', 'Large'] as const)(
  'renders a field of size %s with a height of 56 for both types of placeholder',
  size => {
    for (const placeholderType of ['native', 'animated'] as const) {
      renderWithIntl(
        <TextInput testID="field" size={size} placeholderType={placeholderType} allowFontScaling={false} />,
      );
      const {height, marginTop, marginBottom} = getFlattenedStyle(getInput());
      expect(height + marginTop + marginBottom + 2 * 2).toBe(56);
      screen.unmount();
    }
    expect(getComputedTextInputElementSizes(size, 2)).toMatchObject({
      iconMarginTop: 14,
      actionButtonMarginTop: size === 'Regular' ? 16 : 14,
    });
    expect(TextInputSizes[size].basePadding).toBe(16);
  },
);

it.each([
  [{}, 1.3, {height: 21}],
  [{maxFontSizeMultiplier: 2}, 1.3, {height: 27.5}],
  [{scale: false}, 1.3, {height: 21}],
  [{}, 0.85, {height: 18}],
  [{multiline: true, minNumberOfLines: 2, maxNumberOfLines: 3}, 1, {minHeight: 42, maxHeight: 63}],
  [{multiline: true, minNumberOfLines: 3, maxNumberOfLines: 1}, 1, {minHeight: 63, maxHeight: 63}],
  [{multiline: true, minNumberOfLines: 0}, 1, {minHeight: 21}],
])('limits the height with %j at font scale %d', (options, fontScale, expected) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  jest.spyOn(PixelRatio, 'get').mockReturnValue(2);
  const bounds = getTextInputHeightBoundaries({lineHeight: 21, scale: true, ...options});
  expect(bounds).toMatchObject(expected);
  if ('multiline' in options) expect(bounds).toEqual(expected);
  jest.restoreAllMocks();
});

it('uses the line height for the height limits, but does not pass it to the field', () => {
  renderWithIntl(<PlainTextInput testID="field" multiline style={{lineHeight: 30, flex: 1}} />);
  expect(getFlattenedStyle(getInput())).toMatchObject({minHeight: 30});
  expect(getFlattenedStyle(getInput())).not.toHaveProperty('lineHeight');
  expect(getFlattenedStyle(getInput())).not.toHaveProperty('width');
});

it.each<[TextInputProps, string | null, string]>([
  [{error: true, errorText: 'Wrong'}, 'Wrong', Colors.content.primary],
  [{error: true}, null, Colors.content.primary],
  [{errorText: 'Wrong'}, null, Colors.content.primary],
  [{error: true, errorText: 'Wrong', editable: false}, null, Colors.content.tertiary],
])('only shows a message for an editable field with an error: %j', (props, message, valueColor) => {
  renderWithIntl(<TextInput testID="field" {...props} />);
  expect(screen.queryByTestId('field.error')?.props.children ?? null).toBe(message);
  expect(getFlattenedStyle(getInput()).color).toBe(valueColor);
});

it('only shows an action that requires text while there is text', () => {
  const onActionPress = jest.fn();
  const onChangeText = jest.fn();
  const onFocus = jest.fn();
  renderWithIntl(
    <TextInput
      testID="field"
      actionIconName="close"
      actionRequiresText
      onActionPress={onActionPress}
      onChangeText={onChangeText}
      onFocus={onFocus}
    />,
  );
  expect(screen.queryByRole('button')).toBeNull();
  fireEvent(getInput(), 'focus');
  fireEvent.changeText(getInput(), 'x');
  expect(onFocus).toHaveBeenCalledTimes(1);
  expect(onChangeText).toHaveBeenCalledWith('x');
  fireEvent.press(screen.getByRole('button'));
  expect(onActionPress).toHaveBeenCalledTimes(1);
  fireEvent.changeText(getInput(), '');
  expect(screen.queryByRole('button')).toBeNull();
});

it('passes the inner field to object refs and callback refs', () => {
  const object = {current: null};
  const callback = jest.fn();
  const {rerender} = renderWithIntl(<TextInput ref={object} />);
  expect(object.current).toHaveProperty('focus');
  rerender(<TextInput ref={callback} />);
  expect(callback).toHaveBeenLastCalledWith(expect.objectContaining({focus: expect.any(Function)}));
});
