// Adds web APIs that Hermes lacks.
import 'react-native-url-polyfill/auto';
import 'react-native-get-random-values';
