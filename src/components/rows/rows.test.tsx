import {fireEvent, render, screen} from '@testing-library/react-native';
import {Text} from 'react-native';

import {Expandable} from './Expandable';
import {FilterChips} from './FilterChips';
import {RadioGroup} from './RadioGroup';
import {SelectorSwitch} from './SelectorSwitch';
import {SwitchRow} from './SwitchRow';

test('a switch row always reports the opposite of its current value', () => {
  const onPress = jest.fn();
  const onDisabledPress = jest.fn();
  const Switch = ({onChange}: {onChange: (value?: boolean) => void}) => (
    <Text onPress={() => onChange(true)}>switch</Text>
  );
  const row = {id: 7, titleText: 'Scooters', selected: true, switchComponent: Switch, onPress, onDisabledPress};
  const {rerender} = render(<SwitchRow {...row} />);
  fireEvent.press(screen.getByText('Scooters'));
  fireEvent.press(screen.getByText('switch', {includeHiddenElements: true}));
  expect(onPress.mock.calls).toEqual([
    [7, false],
    [7, false],
  ]);

  rerender(<SwitchRow {...row} disabled />);
  fireEvent.press(screen.getByText('Scooters'));
  fireEvent.press(screen.getByText('switch', {includeHiddenElements: true}));
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(onDisabledPress.mock.calls).toEqual([[7], [7]]);
});

test('a chip reports its new state and has a test ID based on its name', () => {
  const onChange = jest.fn();
  const items = [
    {id: 'swap', name: 'Battery swap', selected: true},
    {id: 'plate', name: 'Licence plate replacement', disabled: true},
  ];
  render(<FilterChips items={items} onChange={onChange} />);
  fireEvent.press(screen.getByTestId('components.FilterChips.item.battery_swap'));
  fireEvent.press(screen.getByTestId('components.FilterChips.item.licence_plate replacement'));
  expect(onChange.mock.calls).toEqual([['swap', false]]);
});

test('a radio group distinguishes values of different types and only reports changes', () => {
  const onSelect = jest.fn();
  const items = [
    {value: 5, label: 'number'},
    {value: '5', key: 'text', label: 'text'},
  ];
  render(<RadioGroup items={items} selected={5} onSelect={onSelect} testID="option" />);
  const [number, text] = screen.getAllByTestId('option');
  expect(number).toBeChecked();
  expect(text).not.toBeChecked();
  fireEvent.press(number);
  fireEvent.press(text);
  expect(onSelect.mock.calls).toEqual([['5']]);
});

test('a segmented switch keeps track of the selected option', () => {
  const onPress = jest.fn();
  const options = [
    {label: 'Map', value: 'map', testID: 'map'},
    {label: 'List', value: 'list', testID: 'list'},
  ];
  render(<SelectorSwitch options={options} initial={1} onPress={onPress} />);
  expect(screen.getByTestId('list')).toBeChecked();
  fireEvent.press(screen.getByTestId('map'));
  expect(screen.getByTestId('map')).toBeChecked();
  expect(onPress.mock.calls).toEqual([['map']]);
});

test('pressing an expandable header shows its content, unless the content is always visible', () => {
  const onExpandedChange = jest.fn();
  const header = {titleComponent: <Text>Title</Text>, children: <Text>Body</Text>, onExpandedChange};
  const {rerender} = render(<Expandable {...header} />);
  expect(screen.queryByText('Body')).toBeNull();
  fireEvent.press(screen.getByText('Title'));
  expect(screen.getByText('Body')).toBeTruthy();
  expect(onExpandedChange.mock.calls).toEqual([[true]]);

  rerender(<Expandable {...header} isExpandedAlways />);
  fireEvent.press(screen.getByText('Title'));
  expect(onExpandedChange).toHaveBeenCalledTimes(1);
});
