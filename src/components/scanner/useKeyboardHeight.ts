import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

/** Returns the height of the open keyboard (0 if closed) and the duration of its animation in milliseconds. */
export function useKeyboardHeight() {
  const [keyboard, setKeyboard] = useState({keyboardHeight: 0, duration: 0});
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({endCoordinates, duration}) =>
        setKeyboard({keyboardHeight: endCoordinates.height, duration}),
      ),
      Keyboard.addListener('keyboardDidHide', ({duration}) => setKeyboard({keyboardHeight: 0, duration})),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return keyboard;
}
