/**
 * React Native's `fetch` passes on each response in a timer. But Android stops all timers while the phone is locked, so
 * a request that follows another one wouldn't be sent. `setImmediate` doesn't use a timer.
 */
const replaceTimers = {
  visitor: {Identifier: ({node}) => void (node.name === 'setTimeout' && (node.name = 'setImmediate'))},
};

module.exports = {
  presets: ['babel-preset-expo'],
  // `test` must be a function, because Metro also loads this configuration without a file, and a pattern would then throw
  // an error.
  overrides: [{test: file => /[\\/]whatwg-fetch[\\/]/.test(file), plugins: [replaceTimers]}],
};
