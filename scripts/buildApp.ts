import {spawnSync} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, writeFileSync} from 'node:fs';
import path from 'node:path';

import {getConfig} from 'expo/config';

export const projectRoot = path.resolve(__dirname, '..');

const SOURCE_PATHS = [
  'src',
  'index.js',
  'package-lock.json',
  'babel.config.js',
  'metro.config.js',
  'phoneTests/metro.config.js',
  'phoneTests/animations',
  'scripts/buildApp.ts',
  'scripts/fillOpenSourceLicenses.js',
];

function* listFiles(file: string): Generator<string> {
  if (!existsSync(file)) return;
  if (!statSync(file).isDirectory()) yield file;
  else for (const entry of readdirSync(file).sort()) yield* listFiles(path.join(file, entry));
}

/** Returns a hash of all source files and build settings. */
function hashSources(): string {
  const hash = createHash('sha1');
  for (const source of SOURCE_PATHS) {
    for (const file of listFiles(path.join(projectRoot, source))) {
      if (!/\.test\.tsx?$/.test(file)) hash.update(path.relative(projectRoot, file)).update(readFileSync(file));
    }
  }
  const {exp} = getConfig(projectRoot, {isPublicConfig: true, skipSDKVersionRequirement: true});
  return hash.update(JSON.stringify(exp)).digest('hex');
}

/** Runs an Expo command without network access. Exits the process if the command fails. */
export function runExpo(args: string[], env: Record<string, string> = {}, cwd = projectRoot): void {
  const {status} = spawnSync('npx', ['--no-install', 'expo', ...args], {
    cwd,
    stdio: 'inherit',
    env: {...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...env},
  });
  if (status !== 0) process.exit(status || 1);
}

/**
 * Creates an unminified bundle for Android. Use this function for all Android bundles, because the bundler can only
 * reuse compiled modules if the options are the same.
 */
export function bundleForAndroid(
  file: string,
  {entry = 'index.js', env = {}}: {entry?: string; env?: Record<string, string>} = {},
): void {
  const options = {platform: 'android', dev: 'false', minify: 'false', 'entry-file': entry, 'bundle-output': file};
  runExpo(
    [
      'export:embed',
      ...Object.entries(options).flatMap(([name, value]) => [`--${name}`, value]),
      '--assets-dest',
      path.dirname(file),
    ],
    env,
  );
}

const compilerByPlatform: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/**
 * Compiles a bundle to bytecode for Hermes, as a release build does. Exits the process if that fails, for example
 * because Hermes doesn't support some syntax in the bundle.
 */
function compileToBytecode(file: string, output: string): void {
  const compiler = path.join(
    projectRoot,
    'node_modules/hermes-compiler/hermesc',
    compilerByPlatform[process.platform]!,
  );
  const {status} = spawnSync(compiler, ['-emit-binary', '-O', '-w', '-out', output, file], {stdio: 'inherit'});
  if (status !== 0) process.exit(status || 1);
}

const buildStepsByName = {
  web(folder: string) {
    runExpo(['export', '-p', 'web', '--output-dir', folder]);
  },
  android(folder: string) {
    bundleForAndroid(path.join(folder, 'app.js'));
    compileToBytecode(path.join(folder, 'app.js'), path.join(folder, 'app.hbc'));
  },
  /**
   * Creates the bundle for the phone tests. It needs its own bundler configuration, because the simulated phone can't
   * run native animations.
   */
  phoneTests(folder: string) {
    bundleForAndroid(path.join(folder, 'app.js'), {env: {EXPO_OVERRIDE_METRO_CONFIG: 'phoneTests/metro.config.js'}});
  },
};

export type BuildName = keyof typeof buildStepsByName;

/**
 * Builds the app into dist/<name>. Skips the build if no source file or build setting has changed since the last build.
 */
export function buildApp(name: BuildName): void {
  // Always build the web app with the default port. When the development backend serves the app, it replaces the port
  // with its own.
  if (name === 'web') delete process.env.PORT;
  const output = path.join(projectRoot, 'dist', name);
  const hashFile = `${output}.hash`;
  const hash = hashSources();
  if (existsSync(output) && existsSync(hashFile) && readFileSync(hashFile, 'utf8') === hash) {
    console.log(`The build "${name}" is up to date.`);
    return;
  }
  const fresh = `${output}.new`;
  rmSync(fresh, {recursive: true, force: true});
  mkdirSync(fresh, {recursive: true});
  buildStepsByName[name](fresh);
  rmSync(output, {recursive: true, force: true});
  renameSync(fresh, output);
  writeFileSync(hashFile, hash);
}
