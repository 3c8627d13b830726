import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';

import {topLayerChangeCounter} from '../../utils/topLayerChangeCounter';
import {PlainTextInput} from '../textInput/PlainTextInput';
import {Pressable} from './touchables';

/** Simulates presses that React Native delivers in one batch, because JavaScript was busy. */
async function pressBeforeNextRender(...texts: string[]) {
  const buttons = texts.map(text => screen.getByText(text));
  act(() => buttons.forEach(button => fireEvent.press(button)));
  // Each of the other presses waits for a render.
  for (const _button of buttons) await act(() => new Promise<void>(resolve => setTimeout(resolve)));
}

it('lets a press see the result of the previous one', async () => {
  function Ticks() {
    const [ticked, setTicked] = useState('');
    return ['A', 'B', 'C'].map(name => (
      <Pressable key={name} disabled={ticked.includes(name)} onPress={() => setTicked(ticked + name)}>
        <Text>{ticked.includes(name) ? `${name} ticked` : name}</Text>
      </Pressable>
    ));
  }
  render(<Ticks />);
  await pressBeforeNextRender('A', 'B', 'B', 'C');
  expect(screen.getAllByText(/ticked/)).toHaveLength(3);
});

it.each([
  ['a press', () => fireEvent.press(screen.getByText('Send'))],
  ["the keyboard's submit key", () => fireEvent(screen.getByTestId('field'), 'submitEditing')],
])('lets %s see text that was typed right before', async (_name, submit) => {
  const send = jest.fn();
  function Form() {
    const [text, setText] = useState('');
    return (
      <>
        <PlainTextInput testID="field" value={text} onChangeText={setText} onSubmitEditing={() => send(text)} />
        <Pressable onPress={() => send(text)}>
          <Text>Send</Text>
        </Pressable>
      </>
    );
  }
  render(<Form />);
  await act(async () => {
    fireEvent.changeText(screen.getByTestId('field'), 'flat tire');
    submit();
  });
  await waitFor(() => expect(send.mock.calls).toEqual([['flat tire']]));
});

it.each(['removed the button', 'opened or closed a screen'])(
  'ignores a press if the previous one has %s',
  async change => {
    const onPress = jest.fn();
    function Dialog() {
      const [isOpen, setIsOpen] = useState(true);
      const press = () => {
        onPress();
        if (change === 'removed the button') setIsOpen(false);
        else topLayerChangeCounter.add();
      };
      return (
        isOpen && (
          <Pressable onPress={press}>
            <Text>Confirm</Text>
          </Pressable>
        )
      );
    }
    render(<Dialog />);
    await pressBeforeNextRender('Confirm', 'Confirm');
    expect(onPress).toHaveBeenCalledTimes(1);
  },
);
