import {act, fireEvent, screen} from '@testing-library/react-native';
import {useState} from 'react';

import {renderInApp} from '../../testing/renderInApp';
import {type InfoDialogProps} from './InfoDialog';
import {useDialog} from './useDialog';
import {useStoredErrorDialog} from './useStoredErrorDialog';

const ids = $tid.components.Dialog;
let dialog: ReturnType<typeof useDialog>;
const DialogOwner = () => {
  dialog = useDialog();
  return null;
};

const show = (title: string, options?: InfoDialogProps) =>
  act(() => dialog.show({title, message: `${title} message`, buttonIntl: 'OK', ...options}));
const pressSecondaryButton = () => fireEvent.press(screen.getByTestId(ids.secondaryButton));
const getShownTitles = () => screen.queryAllByTestId(ids.title).map(({props}) => props.children);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only the newest dialog is visible, and closing it shows the previous one again', () => {
  renderInApp(<DialogOwner />);
  const onButtonPress = jest.fn();
  show('A', {onButtonPress});
  show('B');
  expect(getShownTitles()).toEqual(['B']);
  pressSecondaryButton();
  expect(getShownTitles()).toEqual(['A']);
  pressSecondaryButton();
  expect(getShownTitles()).toEqual([]);
  expect(onButtonPress).toHaveBeenCalledTimes(1);
});

test('showing a visible dialog again changes nothing, and showing a covered dialog again brings it to the front', () => {
  renderInApp(<DialogOwner />);
  const first = jest.fn();
  const second = jest.fn();
  show('A', {onButtonPress: first});
  show('A', {onButtonPress: second});
  pressSecondaryButton();
  expect(first).toHaveBeenCalledTimes(1);
  expect(second).not.toHaveBeenCalled();
  expect(getShownTitles()).toEqual([]);

  show('A');
  show('B');
  show('A');
  expect(getShownTitles()).toEqual(['A']);
  act(() => dialog.close());
  expect(getShownTitles()).toEqual(['B']);
});

test('all dialogs of a component close when it unmounts', () => {
  const {rerender} = renderInApp(<DialogOwner />);
  show('A');
  show('B');
  rerender(<></>);
  expect(getShownTitles()).toEqual([]);
});

test('two stored errors with the same text have separate dialogs', () => {
  const onButtonPress = jest.fn();
  const ErrorOwner = ({name}: {name: string}) => {
    const [error, setError] = useState<Error | null>(() => new Error('Offline'));
    useStoredErrorDialog(error, {
      buttonIntl: 'OK',
      onButtonPress: () => {
        onButtonPress(name);
        setError(null);
      },
    });
    return null;
  };
  renderInApp(
    <>
      <ErrorOwner name="A" />
      <ErrorOwner name="B" />
    </>,
  );
  pressSecondaryButton();
  pressSecondaryButton();
  expect(onButtonPress.mock.calls).toEqual([['B'], ['A']]);
  expect(getShownTitles()).toEqual([]);
});
