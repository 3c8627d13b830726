import {type KeyPaths, toKeyPaths} from '../utils/toKeyPaths';
import {translationsEnUS} from './translations/enUS/translationsEnUS';

declare global {
  /** The message ids, reached as the texts are in the English catalogue: `$tk.menu.action.news`. */
  var $tk: KeyPaths<typeof translationsEnUS>;
}

globalThis.$tk = toKeyPaths(translationsEnUS);
