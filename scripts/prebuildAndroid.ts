import {cpSync, mkdirSync, rmSync, symlinkSync} from 'node:fs';
import path from 'node:path';

import {projectRoot, runExpo} from './buildApp';

/** Files and folders that are needed to generate the native project. */
const COPIED_PATHS = ['package.json', 'app.config.ts', 'plugins', 'src/assets/app'];

/**
 * Generates the native Android project inside the dist folder, in the same way as for a release. Returns the path of
 * the project.
 */
export function prebuildAndroid(): string {
  const folder = path.join(projectRoot, 'dist/nativeProject');
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  for (const part of COPIED_PATHS) cpSync(path.join(projectRoot, part), path.join(folder, part), {recursive: true});
  symlinkSync(path.join(projectRoot, 'node_modules'), path.join(folder, 'node_modules'));
  runExpo(['prebuild', '-p', 'android', '--no-install'], {}, folder);
  return path.join(folder, 'android');
}
