// The gesture system comes first: it must be there before anything is drawn.
import 'react-native-gesture-handler';

export {GestureHandlerRootView as GestureRoot} from 'react-native-gesture-handler';
