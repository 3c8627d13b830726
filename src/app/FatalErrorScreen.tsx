import {StyleSheet, Text, useColorScheme, View} from 'react-native';

import {Pressable} from '../uikit/press/touchables';
import {reloadApp} from './reloadApp';

/** Shown when the app can't render. Uses none of the app's own components, because any of them may be broken. */
export function FatalErrorScreen() {
  const isDark = useColorScheme() === 'dark';
  const color = isDark ? '#fff' : '#111';
  return (
    <View style={[styles.screen, {backgroundColor: isDark ? '#000' : '#fff'}]}>
      <Text style={[styles.title, {color}]}>Something went wrong</Text>
      <Text style={[styles.text, {color}]}>Reload the app to go on.</Text>
      <Pressable accessibilityRole="button" onPress={reloadApp} style={[styles.button, {backgroundColor: color}]}>
        <Text style={[styles.label, {color: isDark ? '#111' : '#fff'}]}>Reload</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 12},
  title: {fontSize: 24, fontWeight: '600', textAlign: 'center'},
  text: {fontSize: 16, textAlign: 'center'},
  button: {marginTop: 12, borderRadius: 12, paddingHorizontal: 32, paddingVertical: 16},
  label: {fontSize: 16, fontWeight: '600'},
});
