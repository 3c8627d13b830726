// In the browser, gestures don't need a root view. The gesture library is loaded with the screens that use it.
export {View as GestureRoot} from 'react-native';
