import {type KeyPaths, toKeyPaths} from '../../utils/toKeyPaths';
import {testIds} from './testIds';

declare global {
  var $tid: KeyPaths<typeof testIds>;
}

// Some modules read `$tid` while they load, so the entry imports this module before any of them.
globalThis.$tid = toKeyPaths(testIds);
