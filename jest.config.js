const preset = require('jest-expo/android/jest-preset');

const [babelJest, babelOptions] = preset.transform['\\.[jt]sx?$'];

const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  // Dynamic imports need the bundler, which tests don't use. Convert them to `require`.
  transform: {
    ...preset.transform,
    '\\.[jt]sx?$': [babelJest, {...babelOptions, plugins: ['dynamic-import-node']}],
  },
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  // Makes react-native-worklets use its JavaScript implementation instead of the native one.
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['<rootDir>/jest.setup.js'],
  // Transpile packages that ship only ES modules or untranspiled sources.
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@react-navigation/.*|react-redux|redux|reselect|redux-thunk|redux-observable|@native-html/.*|@gorhom/.*|@maplibre/.*|@mapbox/.*|pbf|@formatjs/.*|intl-messageformat|react-intl|jwt-decode|geolib|emoji-regex|date-fns|lottie-react-native|standard-navigation)/?)',
  ],
};

/** Tests of code that runs directly in Node, without the React Native mocks. */
const node = {
  displayName: 'node',
  testEnvironment: 'node',
  // Accessing globals is slow in Jest's sandbox. Pass `Math` in directly, because generating the development backend's
  // map takes a lot of calculations.
  sandboxInjectedGlobals: ['Math'],
  testMatch: ['<rootDir>/{devBackend,scripts}/**/*.test.ts'],
  // If a test imports app code, use the web version, because native modules aren't available in Node.
  moduleFileExtensions: ['web.ts', 'ts', 'tsx', 'js', 'json', 'node'],
  transform: {'\\.[jt]sx?$': 'babel-jest'},
  transformIgnorePatterns: ['/node_modules/(?!(@maplibre|@mapbox|pbf|fontverter)/)'],
};

module.exports = {
  projects: [app, node],
  // Jest's default of 5 seconds is too short on a busy machine, because the first test in each file also has to load the
  // file's imports.
  testTimeout: 20_000,
  // Restarts workers that use more memory than this. Otherwise, freeing the memory at the end can take longer than Jest
  // waits, and Jest warns that a worker has failed to exit.
  workerIdleMemoryLimit: '250MB',
};
