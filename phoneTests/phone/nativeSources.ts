import {readdirSync, readFileSync} from 'node:fs';
import path from 'node:path';

import {projectRoot} from '../../scripts/buildApp';

const getLibraryFilePath = (library: string, file: string) => path.join(projectRoot, 'node_modules', library, file);

export const getLibraryVersion = (library: string): string =>
  JSON.parse(readFileSync(getLibraryFilePath(library, 'package.json'), 'utf8')).version;

const FEATURE_FLAGS_HEADER_PATH = 'ReactCommon/react/featureflags/ReactNativeFeatureFlagsDefaults.h';

/** Reads React Native's feature flags and their default values from its native code. */
export const readFeatureFlags = (): [name: string, value: boolean | number][] =>
  [
    ...readFileSync(getLibraryFilePath('react-native', FEATURE_FLAGS_HEADER_PATH), 'utf8').matchAll(
      /\b(?:bool|double) (\w+)\(\) override {\s*return (\S+);/g,
    ),
  ].map(([, name, value]) => [name!, JSON.parse(value!)]);

/** Libraries whose native views the app uses, keyed by the name of their Expo module. */
const libraryByModule: Record<string, string> = {
  ExpoCamera: 'expo-camera',
  ExpoImage: 'expo-image',
  ExpoVideo: 'expo-video',
};

/**
 * Reads the props and events that a library's native view supports from the library's Kotlin code. On a phone, all
 * other props and events have no effect.
 */
export function readExpoViewDefinition(module: string): {props: string[]; events: string[]} {
  const library = libraryByModule[module];
  if (!library) throw new Error(`Add the library with the native view of ${module} to nativeSources.ts`);
  const folder = getLibraryFilePath(library, 'android/src/main/java');
  const code = readdirSync(folder, {recursive: true, encoding: 'utf8'})
    .filter(name => name.endsWith('Module.kt'))
    .map(name => readFileSync(path.join(folder, name), 'utf8'))
    .join('\n');
  const findAll = (pattern: RegExp) => [...new Set([...code.matchAll(pattern)].map(([, name]) => name!))];
  return {props: findAll(/\bProp\(\s*"(\w+)"/g), events: findAll(/"(on[A-Z]\w*)"/g)};
}
