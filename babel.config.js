module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', {web: {worklets: false, reanimated: false}}]],
    // On the web, omit the data that only the native animation thread needs. Browsers have no such thread, and this
    // data makes up half of the animation library's code.
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
  };
};
