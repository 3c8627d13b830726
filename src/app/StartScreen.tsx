import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../uikit';
import {appConfig} from './config/appConfig';

export function StartScreen() {
  return (
    <View style={styles.screen}>
      <Text type="HeadingXL">{appConfig.appName}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.layer.floor0},
});
