import {createLazyComponent} from '../../utils/createLazyComponent';

// The switches use the animation library, which browsers only load after login.
export const CheckBox = createLazyComponent(async () => (await import('./CheckBox')).CheckBox);
export const RadioButton = createLazyComponent(async () => (await import('./RadioButton')).RadioButton);
export const Toggle = createLazyComponent(async () => (await import('./Toggle')).Toggle);
