import {StyleSheet, View} from 'react-native';

import {Colors, Text} from '../uikit';

export function StartScreen() {
  return (
    <View style={styles.screen}>
      <Text type="HeadingXL" intlId={$tk.appName} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.layer.floor0},
});
