import {act, fireEvent, screen} from '@testing-library/react-native';

import {renderInApp} from '../../testing/renderInApp';
import {type InfoDialogProps} from './InfoDialog';
import {useDialog} from './useDialog';

const ids = $tid.components.Dialog;
let dialog: ReturnType<typeof useDialog>;
const Screen = () => {
  dialog = useDialog();
  return null;
};

const show = (title: string, options?: InfoDialogProps) =>
  act(() => dialog.show({title, message: `${title} message`, buttonIntl: 'OK', ...options}));
const press = () => fireEvent.press(screen.getByTestId(ids.secondaryButton));
const shownTitles = () => screen.queryAllByTestId(ids.title).map(({props}) => props.children);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the newest dialog covers the older ones, and each closes by its own button', () => {
  renderInApp(<Screen />);
  const onButtonPress = jest.fn();
  show('A', {onButtonPress});
  show('B');
  expect(shownTitles()).toEqual(['B']);
  press();
  expect(shownTitles()).toEqual(['A']);
  press();
  expect(shownTitles()).toEqual([]);
  expect(onButtonPress).toHaveBeenCalledTimes(1);
});

test('a dialog shown again keeps its look, and comes to the front when another covers it', () => {
  renderInApp(<Screen />);
  const first = jest.fn();
  const second = jest.fn();
  show('A', {onButtonPress: first});
  show('A', {onButtonPress: second});
  press();
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
  expect(shownTitles()).toEqual([]);

  show('A');
  show('B');
  show('A');
  expect(shownTitles()).toEqual(['A']);
  act(() => dialog.close());
  expect(shownTitles()).toEqual(['B']);
});

test('all dialogs of a component close with it', () => {
  const {rerender} = renderInApp(<Screen />);
  show('A');
  show('B');
  rerender(<></>);
  expect(shownTitles()).toEqual([]);
});
