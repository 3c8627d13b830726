export {TouchableNativeFeedback as NativeFeedbackTouchable} from 'react-native';
export {
  TouchableNativeFeedback as GestureNativeFeedbackTouchable,
  TouchableOpacity as GestureTouchableOpacity,
  TouchableWithoutFeedback as GestureTouchableWithoutFeedback,
} from 'react-native-gesture-handler';
