import {createPathTree, type PathTree} from '../utils/createPathTree';
import {translationsEnUS} from './translations/enUS/translationsEnUS';

declare global {
  /** The message ids, reached as the texts are in the English catalogue: `$tk.menu.action.news`. */
  var $tk: PathTree<typeof translationsEnUS>;
}

globalThis.$tk = createPathTree(translationsEnUS);
