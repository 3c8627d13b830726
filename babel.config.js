/**
 * React Native's `fetch` passes on each response in a timer. But Android stops all timers while the phone is locked, so
 * a request that follows another one wouldn't be sent. `setImmediate` doesn't use a timer.
 */
const replaceTimers = {
  visitor: {Identifier: ({node}) => void (node.name === 'setTimeout' && (node.name = 'setImmediate'))},
};

module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', {web: {worklets: false, reanimated: false}}]],
    // On the web, omit the data that only the native animation thread needs. Browsers have no such thread, and this
    // data makes up half of the animation library's code.
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
    // `test` must be a function, because Metro also loads this configuration without a file, and a pattern would then
    // throw an error.
    overrides: [{test: file => /[\\/]whatwg-fetch[\\/]/.test(file), plugins: [replaceTimers]}],
  };
};
