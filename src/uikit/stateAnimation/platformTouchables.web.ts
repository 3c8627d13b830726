// Browsers have no feedback of their own; the content is dimmed instead. Presses pass through the gestures around
// them, so the start does without the gesture system's code.
export {
  TouchableOpacity as NativeFeedbackTouchable,
  TouchableOpacity as GestureNativeFeedbackTouchable,
  TouchableOpacity as GestureTouchableOpacity,
  Pressable as GestureTouchableWithoutFeedback,
} from 'react-native';
