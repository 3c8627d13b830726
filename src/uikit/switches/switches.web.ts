import {createLazyComponent} from '../../utils/createLazyComponent';

// Load the switches lazily, because they use the animation library. Browsers should only load that library after login.
export const CheckBox = createLazyComponent(async () => (await import('./CheckBox')).CheckBox);
export const RadioButton = createLazyComponent(async () => (await import('./RadioButton')).RadioButton);
export const Toggle = createLazyComponent(async () => (await import('./Toggle')).Toggle);
