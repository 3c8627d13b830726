import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';

import type {AppearancePreference} from '../../rdx/appTheme/reducer';
import {Colors, Text} from '../../uikit';
import {Pressable} from '../../uikit/press/touchables';

interface ThemeSwitcherButtonProps {
  mode: AppearancePreference;
  isActive: boolean;
  onPress: (mode: AppearancePreference) => void;
  labelIntlId: string;
}

const {keyLight, keyDark} = Colors.static.content;

export const ThemeSwitcherButton = ({mode, isActive, onPress, labelIntlId}: ThemeSwitcherButtonProps) => (
  <Pressable
    accessibilityRole="radio"
    aria-checked={isActive}
    onPress={() => onPress(mode)}
    style={styles.column}
    testID={`screens.SettingsScreen.theme.${mode}`}
  >
    <View style={styles.holder}>
      <Animated.View style={[styles.disc, !isActive && styles.hiddenDisc]} />
      <View style={[styles.swatch, {backgroundColor: mode === 'light' ? keyLight : keyDark}]}>
        {mode === 'system' && <View style={styles.lightHalf} />}
      </View>
    </View>
    <Text type="BodyXSRegular" numberOfLines={2} intlId={labelIntlId} style={styles.label} />
  </Pressable>
);

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: 8},
  holder: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.bg.neutralSecondary,
  },
  disc: {
    position: 'absolute',
    inset: 0,
    borderRadius: 28,
    backgroundColor: Colors.bg.actionPrimary,
    transitionProperty: ['transform', 'opacity'],
    transitionDuration: 200,
  } as object,
  hiddenDisc: {opacity: 0, transform: [{scale: 0.7}]},
  swatch: {width: 42, height: 42, borderRadius: 21, overflow: 'hidden', transform: [{rotate: '-45deg'}]},
  lightHalf: {height: 21, backgroundColor: keyLight},
  label: {maxWidth: 84, textAlign: 'center'},
});
