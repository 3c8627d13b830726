import {lazyComponent} from '../../utils/lazyComponent';

// They move with the animation library, which a browser loads after the login.
export const CheckBox = lazyComponent(async () => (await import('./CheckBox')).CheckBox);
export const RadioButton = lazyComponent(async () => (await import('./RadioButton')).RadioButton);
export const Toggle = lazyComponent(async () => (await import('./Toggle')).Toggle);
