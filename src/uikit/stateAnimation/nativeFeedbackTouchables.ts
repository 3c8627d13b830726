export {TouchableNativeFeedback as NativeFeedbackTouchable} from 'react-native';
export {TouchableNativeFeedback as GestureNativeFeedbackTouchable} from 'react-native-gesture-handler';
