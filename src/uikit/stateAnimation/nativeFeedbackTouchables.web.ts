/** Browsers have no feedback of their own; the content is dimmed instead. */
export {TouchableOpacity as NativeFeedbackTouchable} from 'react-native';
export {TouchableOpacity as GestureNativeFeedbackTouchable} from 'react-native-gesture-handler';
