import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

/** The height that an open keyboard takes, and how long the way to it lasts. */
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
