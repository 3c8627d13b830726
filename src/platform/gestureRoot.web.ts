// A browser's gestures need no root, and load with the screens that have them.
export {View as GestureRoot} from 'react-native';
