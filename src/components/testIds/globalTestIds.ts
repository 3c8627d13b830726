import {type KeyPaths, toKeyPaths} from '../../utils/toKeyPaths';
import {testIds} from './testIds';

declare global {
  var $tid: KeyPaths<typeof testIds>;
}

// The app's entry must import this module first, because some modules use `$tid` while they are being loaded.
globalThis.$tid = toKeyPaths(testIds);
