import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native';
import {type ReactElement} from 'react';
import {IntlProvider} from 'react-intl';
import {ScrollView, View} from 'react-native';

import {ButtonBase} from './ButtonBase';
import {ButtonCounter} from './ButtonCounter';
import {ButtonLarge} from './ButtonLarge';
import {ButtonLargeVerticalPane} from './ButtonLargeVerticalPane';
import {useBooleanToggle} from './useBooleanToggle';

const renderWithIntl = (element: ReactElement) =>
  render(
    <IntlProvider locale="en" onError={() => {}}>
      {element}
    </IntlProvider>,
  );

test('the success icon shows for a second each time the flag changes to true', () => {
  jest.useFakeTimers();
  const {result, rerender} = renderHook(({flag}: {flag?: boolean}) => useBooleanToggle(flag), {
    initialProps: {flag: true} as {flag?: boolean},
  });
  const advance = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  expect(result.current).toBe(false);
  rerender({flag: undefined});
  rerender({flag: true});
  expect(result.current).toBe(true);
  advance(600);
  rerender({flag: false});
  rerender({flag: true});
  advance(600);
  expect(result.current).toBe(true);
  advance(400);
  expect(result.current).toBe(false);
  jest.useRealTimers();
});

test('a disabled large button reports presses, but a disabled or pending base button ignores them', () => {
  const onPress = jest.fn();
  const onDisabledPress = jest.fn();
  renderWithIntl(
    <>
      <ButtonLarge testID="large" enabled={false} onPress={onPress} onDisabledPress={onDisabledPress} />
      <ButtonBase testID="base" onPress={onPress} />
      <ButtonBase testID="pending" isEnabled pending onPress={onPress} />
    </>,
  );
  ['large', 'base', 'pending'].forEach(id => fireEvent.press(screen.getByTestId(id)));
  expect(onPress).not.toHaveBeenCalled();
  expect(onDisabledPress).toHaveBeenCalledTimes(1);
});

test.each([
  [{value: 0}, ['plus']],
  [{value: 1}, ['minus', 'plus']],
  [{value: 1, max: 1}, ['minus']],
  [{value: 1, disabled: true}, []],
])('a counter with %j has these active buttons: %j', (props, offered) => {
  const onChange = jest.fn();
  renderWithIntl(
    <ButtonCounter {...props} onIncrement={() => onChange('plus')} onDecrement={() => onChange('minus')} />,
  );
  for (const label of ['minus', 'plus']) {
    screen.queryAllByLabelText(`iconButtons.${label}`).forEach(button => fireEvent.press(button));
  }
  expect(onChange.mock.calls.flat()).toEqual(offered);
});

const CustomButton = () => <View testID="component" />;

test.each([
  ['a pane with two buttons does not scroll', [{intlId: 'a'}, {intlId: 'b'}], false],
  ['a pane scrolls if one of its buttons requires it', [{intlId: 'a', forceScroll: true}], true],
  ['a pane with three items scrolls', [{intlId: 'a'}, CustomButton, {intlId: 'b'}], true],
])('%s', (_, buttons, isScrolling) => {
  renderWithIntl(<ButtonLargeVerticalPane buttons={buttons} />);
  expect(screen.UNSAFE_queryAllByType(ScrollView)).toHaveLength(isScrolling ? 1 : 0);
});
