import type {ShowAlert} from './showAlert.types';

export const showAlert: ShowAlert = (title, message) => window.alert(`${title}\n\n${message}`);
