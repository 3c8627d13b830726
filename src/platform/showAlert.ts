import {Alert} from 'react-native';

/** Shows a native alert with one button. Can also be called outside of React components. */
export const showAlert = (title: string, message: string): void => Alert.alert(title, message);
