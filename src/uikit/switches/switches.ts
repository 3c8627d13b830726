export {CheckBox} from './CheckBox';
export {RadioButton} from './RadioButton';
export {Toggle} from './Toggle';
