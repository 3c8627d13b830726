import {act, fireEvent, render, screen} from '@testing-library/react-native';

import {SearchInput, type SearchInputProps} from './SearchInput';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const type = (text: string) => fireEvent.changeText(screen.getByTestId('search'), text);
const advanceTime = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

it('searches once for the latest text, with the latest handler', () => {
  const [first, last] = [jest.fn(), jest.fn()];
  const createSearchInput = (props: SearchInputProps) => <SearchInput testID="search" {...props} />;
  render(createSearchInput({onSearch: first}));
  type('a');
  advanceTime(299);
  type('ab');
  screen.rerender(createSearchInput({onSearch: last}));
  fireEvent(screen.getByTestId('search'), 'submitEditing', {});
  advanceTime(299);
  expect(last).not.toHaveBeenCalled();
  advanceTime(1);
  expect(last.mock.calls).toEqual([['ab']]);
  expect(first).not.toHaveBeenCalled();

  type('abc');
  screen.rerender(createSearchInput({onSearch: last, editable: false}));
  screen.rerender(createSearchInput({onSearch: last}));
  advanceTime(1000);
  type('abcd');
  screen.unmount();
  advanceTime(1000);
  expect(last).toHaveBeenCalledTimes(1);
});

it('keeps the text from the `value` prop if the parent does not update it', () => {
  const onChangeText = jest.fn();
  render(<SearchInput testID="search" value="a" onChangeText={onChangeText} />);
  type('ab');
  expect(onChangeText).toHaveBeenCalledWith('ab');
  expect(screen.getByTestId('search').props.value).toBe('a');
});
