const preset = require('jest-expo/android/jest-preset');

const [babelJest, babelOptions] = preset.transform['\\.[jt]sx?$'];

const app = {
  displayName: 'app',
  preset: 'jest-expo/android',
  // Tests run without the bundler, which loads some modules only when they are needed.
  transform: {
    ...preset.transform,
    '\\.[jt]sx?$': [babelJest, {...babelOptions, plugins: ['dynamic-import-node']}],
  },
  testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
  // Takes the library's stand-in for the phone's animation thread.
  resolver: 'react-native-worklets/jest/resolver.js',
  setupFiles: ['<rootDir>/jest.setup.js'],
  // Packages that ship only ES modules or untranspiled sources.
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@react-navigation/.*|react-redux|redux|reselect|redux-thunk|redux-observable|@native-html/.*|@gorhom/.*|@maplibre/.*|@mapbox/.*|pbf|@formatjs/.*|intl-messageformat|react-intl|jwt-decode|geolib|emoji-regex|date-fns|lottie-react-native|standard-navigation)/?)',
  ],
};

/** What runs on Node itself, without the stand-ins for a phone. */
const node = {
  displayName: 'node',
  testEnvironment: 'node',
  // A test's own global objects are slow to reach, and the town's map computes a lot.
  sandboxInjectedGlobals: ['Math'],
  testMatch: ['<rootDir>/{devBackend,scripts}/**/*.test.ts'],
  // Where the app's own code takes part, it runs as it does in a browser.
  moduleFileExtensions: ['web.ts', 'ts', 'tsx', 'js', 'json', 'node'],
  transform: {'\\.[jt]sx?$': 'babel-jest'},
  transformIgnorePatterns: ['/node_modules/(?!(@maplibre|@mapbox|pbf|fontverter)/)'],
};

// The first test of a file also pays for loading what it imports, which takes long on a busy machine.
module.exports = {projects: [app, node], testTimeout: 20_000};
