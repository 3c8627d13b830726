import {cpSync, mkdirSync, rmSync, symlinkSync} from 'node:fs';
import path from 'node:path';

import {projectRoot, runExpo} from './buildApp';

/** What the native project is made of. */
const COPIED_PATHS = ['package.json', 'app.config.ts', 'plugins', 'src/assets/app'];

/** Makes the native project as a release does, in a folder beside the builds, and gives that folder. */
export function prebuildAndroid(): string {
  const folder = path.join(projectRoot, 'dist/nativeProject');
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  for (const part of COPIED_PATHS) cpSync(path.join(projectRoot, part), path.join(folder, part), {recursive: true});
  symlinkSync(path.join(projectRoot, 'node_modules'), path.join(folder, 'node_modules'));
  runExpo(['prebuild', '-p', 'android', '--no-install'], {}, folder);
  return path.join(folder, 'android');
}
