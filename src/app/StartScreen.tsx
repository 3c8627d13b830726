import {StyleSheet, Text, View} from 'react-native';

import {appConfig} from './config/appConfig';

export function StartScreen() {
  return (
    <View style={styles.screen}>
      <Text role="heading" style={styles.title}>
        {appConfig.appName}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  title: {fontFamily: 'InterVar-Semibold-32', fontSize: 40, lineHeight: 48},
});
