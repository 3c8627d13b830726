import {type KeyPaths, toKeyPaths} from '../utils/toKeyPaths';
import {translationsEnUS} from './translations/enUS/translationsEnUS';

declare global {
  /** Message IDs, with the same structure as the English translations. Example: `$tk.menu.action.news`. */
  var $tk: KeyPaths<typeof translationsEnUS>;
}

globalThis.$tk = toKeyPaths(translationsEnUS);
