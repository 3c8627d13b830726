import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {SearchInput, type SearchInputProps} from './SearchInput';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const type = (text: string) => fireEvent.changeText(screen.getByTestId('search'), text);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('searches once for the last text, with the handler of the last drawing', () => {
  const [first, last] = [jest.fn(), jest.fn()];
  const draw = (props: SearchInputProps) => <SearchInput testID="search" {...props} />;
  render(draw({onSearch: first}));
  type('a');
  wait(299);
  type('ab');
  screen.rerender(draw({onSearch: last}));
  fireEvent(screen.getByTestId('search'), 'submitEditing', {});
  wait(299);
  expect(last).not.toHaveBeenCalled();
  wait(1);
  expect(last.mock.calls).toEqual([['ab']]);
  expect(first).not.toHaveBeenCalled();

  type('abc');
  screen.rerender(draw({onSearch: last, editable: false}));
  screen.rerender(draw({onSearch: last}));
  wait(1000);
  type('abcd');
  screen.unmount();
  wait(1000);
  expect(last).toHaveBeenCalledTimes(1);
});

it('goes back to the text of an owner that does not take the new one', () => {
  const onChangeText = jest.fn();
  render(<SearchInput testID="search" value="a" onChangeText={onChangeText} />);
  type('ab');
  expect(onChangeText).toHaveBeenCalledWith('ab');
  expect(screen.getByTestId('search').props.value).toBe('a');
});
