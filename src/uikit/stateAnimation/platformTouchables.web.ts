// Browsers have no native press feedback, so the content is dimmed instead. React Native's touchables also work inside
// gestures in browsers, so those of the gesture library aren't needed.
// `Button` itself makes sure that each press sees the result of the previous one.
/* eslint-disable no-restricted-imports */
export {
  TouchableOpacity as NativeFeedbackTouchable,
  TouchableOpacity as GestureNativeFeedbackTouchable,
  TouchableOpacity as GestureTouchableOpacity,
  Pressable as GestureTouchableWithoutFeedback,
} from 'react-native';
