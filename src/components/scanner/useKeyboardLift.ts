import {useEffect, useState} from 'react';
import {Keyboard} from 'react-native';

/** The height that an open keyboard takes, and how long the way to it lasts. */
export function useKeyboardLift() {
  const [lift, setLift] = useState({keyboardHeight: 0, duration: 0});
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({endCoordinates, duration}) =>
        setLift({keyboardHeight: endCoordinates.height, duration}),
      ),
      Keyboard.addListener('keyboardDidHide', ({duration}) => setLift({keyboardHeight: 0, duration})),
    ];
    return () => subscriptions.forEach(subscription => subscription.remove());
  }, []);
  return lift;
}
