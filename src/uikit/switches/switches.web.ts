import {lazyComponent} from '../../utils/lazyComponent';

// The switches use the animation library, which browsers only load after login.
export const CheckBox = lazyComponent(async () => (await import('./CheckBox')).CheckBox);
export const RadioButton = lazyComponent(async () => (await import('./RadioButton')).RadioButton);
export const Toggle = lazyComponent(async () => (await import('./Toggle')).Toggle);
