// The gesture handler must be imported before anything is rendered.
import 'react-native-gesture-handler';

export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler';
