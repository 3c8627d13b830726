module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['<rootDir>/{src,devBackend,scripts}/**/*.test.{ts,tsx}'],
  setupFiles: ['<rootDir>/jest.setup.js'],
  // Packages that ship only ES modules or untranspiled sources.
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@react-navigation/.*|react-redux|redux|reselect|redux-thunk|redux-observable|@native-html/.*|@gorhom/.*|@maplibre/.*|@formatjs/.*|intl-messageformat|react-intl|jwt-decode|geolib|emoji-regex|date-fns|lottie-react-native|standard-navigation)/?)',
  ],
};
