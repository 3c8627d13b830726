// In the browser, gestures work without a special root view. Use a plain view, so that only the screens with gestures
// load the gesture library.
export {View as GestureRoot} from 'react-native';
