// What the phone's engine lacks of the web's standards.
import 'react-native-url-polyfill/auto';
import 'react-native-get-random-values';
