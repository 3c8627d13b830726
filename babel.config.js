module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web');
  return {
    presets: [['babel-preset-expo', {web: {worklets: false, reanimated: false}}]],
    // The animation library's own code for the phone's animation thread is half of it. A browser has no such thread.
    plugins: isWeb ? [['react-native-worklets/plugin', {omitNativeOnlyData: true}]] : [],
  };
};
