import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';

import {projectRoot} from '../../scripts/buildApp';

const pathOf = (library: string, file: string) => path.join(projectRoot, 'node_modules', library, file);

export const versionOf = (library: string): string =>
  JSON.parse(readFileSync(pathOf(library, 'package.json'), 'utf8')).version;

const FLAGS = 'ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h';

/** React Native's switches as its native half sets them. */
export const readFeatureFlags = (): [name: string, value: boolean | number][] =>
  [
    ...readFileSync(pathOf('react-native', FLAGS), 'utf8').matchAll(
      /\b(?:bool|double) (\w+)\(\) override {\s*return (\S+);/g,
    ),
  ].map(([, name, value]) => [name!, JSON.parse(value!)]);

/** The libraries whose native views the app draws, by the names of their modules. */
const libraries: Record<string, string> = {
  ExpoCamera: 'expo-camera',
  ExpoImage: 'expo-image',
  ExpoVideo: 'expo-video',
};

/** The properties and events of a library's native view, read from its Kotlin: any other has no effect on a phone. */
export function readExpoView(module: string): {props: string[]; events: string[]} {
  const library = libraries[module];
  if (!library) throw new Error(`nativeSources.ts doesn't know which library has the view of ${module}`);
  const folder = pathOf(library, 'android/src/main/java');
  const code = readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(name => name.endsWith('Module.kt'))
    .map(name => readFileSync(path.join(folder, name), 'utf8'))
    .join('\n');
  const findAll = (pattern: RegExp) => [...new Set([...code.matchAll(pattern)].map(([, name]) => name!))];
  return {props: findAll(/\bProp\(\s*"(\w+)"/g), events: findAll(/"(on[A-Z]\w*)"/g)};
}
